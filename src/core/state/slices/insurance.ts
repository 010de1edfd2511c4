import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { forgetCustomer, mergeField, setField } from '../shared';

/** A choice of a vehicle's type, purpose or seats. */
export interface ExtraMetadata {
  id: string;
  extra_info_id?: string | null;
  /** The choice that it hangs on. */
  parent_id?: string | null;
  name?: string | null;
}

interface VehicleInformation {
  vehicleOwnerName: string;
  permanentAddress: string;
  chassisNumber: string;
  licensePlates: string;
  engineNumber: string;
  email: string;
  vehicleType?: ExtraMetadata;
  /** ISO date-times. */
  effectiveDate?: string;
  expiredDate?: string;
  /** The dates follow on an old policy's. */
  isRenewed?: boolean;
  /** The vehicle is known by its plate, else by its engine number. */
  isUseLicensePlates: boolean;
}

export interface MotorInsuranceInformation extends VehicleInformation {
  /** Years of cover. */
  duration: number;
}

export interface AutoInsuranceInformation extends VehicleInformation {
  duration?: number;
  vehicleBrand: string;
  vehicleUsagePurpose?: ExtraMetadata;
  vehicleSeat?: ExtraMetadata;
}

interface Dated {
  created_at?: string | null;
  updated_at?: string | null;
}

export interface InsurancePolicyType extends Dated {
  id: string;
  name?: string | null;
  /** "IMB": motorbikes. */
  code?: string | null;
  icon?: string | null;
  status?: string | null;
}

/** What one insurer offers a plan for. */
export interface InsuranceInsurerPlan {
  insurer_id: string;
  /** The least that it costs, in dong a year. */
  premium?: number | null;
  insurer?:
    | (Dated & {
        id: string;
        code?: string | null;
        name?: string | null;
        status?: string | null;
        description?: string | null;
        logo?: string | null;
      })
    | null;
}

export interface InsuranceVehiclePolicyPlan extends Dated {
  id: string;
  type_id?: string | null;
  name?: string | null;
  /** A JSON array of texts. */
  description?: string | null;
  status?: string | null;
  insurers?: InsuranceInsurerPlan[] | null;
  policy_type?: InsurancePolicyType | null;
}

export interface InsuranceState {
  motorInsuranceInformation: MotorInsuranceInformation;
  autoInsuranceInformation: AutoInsuranceInformation;
  changedDefaultAutoInformationInput: boolean;
  insurancePolicyTypes: InsurancePolicyType[];
  insuranceVehiclePolicyPlanMap: Record<string, InsuranceVehiclePolicyPlan>;
  insuranceAccesibility: boolean;
}

const emptyVehicle: VehicleInformation = {
  vehicleOwnerName: '',
  permanentAddress: '',
  chassisNumber: '',
  licensePlates: '',
  engineNumber: '',
  email: '',
  isUseLicensePlates: true,
};

const initialState: InsuranceState = {
  motorInsuranceInformation: { ...emptyVehicle, duration: 1 },
  autoInsuranceInformation: { ...emptyVehicle, vehicleBrand: '' },
  changedDefaultAutoInformationInput: false,
  insurancePolicyTypes: [],
  insuranceVehiclePolicyPlanMap: {},
  insuranceAccesibility: true,
};

/** The catalogue belongs to nobody; everything else does. */
const keepCatalogue = ({
  insurancePolicyTypes,
  insuranceVehiclePolicyPlanMap,
}: InsuranceState): InsuranceState => ({
  ...initialState,
  insurancePolicyTypes,
  insuranceVehiclePolicyPlanMap,
});

export const insuranceSlice = createSlice({
  name: 'insurance',
  initialState,
  reducers: {
    updateMotorInsuranceInformation: mergeField('motorInsuranceInformation'),
    updateAutoInsuranceInformation: mergeField('autoInsuranceInformation'),
    updateInsurancePolicyTypes: setField('insurancePolicyTypes'),
    updateInsuranceVehiclePolicyPlans: (state, { payload }: PayloadAction<InsuranceVehiclePolicyPlan[]>) => {
      for (const plan of payload) state.insuranceVehiclePolicyPlanMap[plan.id] = plan;
    },
    updateChangedDefaultAutoInformationInput: setField('changedDefaultAutoInformationInput'),
    updateInsuranceAccessibility: setField('insuranceAccesibility'),
    clearAutoInsuranceInfo: (state) => {
      state.autoInsuranceInformation = initialState.autoInsuranceInformation;
    },
    clearMotoInsuranceInfo: (state) => {
      state.motorInsuranceInformation = initialState.motorInsuranceInformation;
    },
    clearInsuranceCache: keepCatalogue,
  },
  extraReducers: (builder) => builder.addCase(forgetCustomer, keepCatalogue),
});

export const insuranceReducer = insuranceSlice.reducer;
export const {
  updateMotorInsuranceInformation,
  updateAutoInsuranceInformation,
  updateInsurancePolicyTypes,
  updateInsuranceVehiclePolicyPlans,
  updateChangedDefaultAutoInformationInput,
  updateInsuranceAccessibility,
  clearAutoInsuranceInfo,
  clearMotoInsuranceInfo,
  clearInsuranceCache,
} = insuranceSlice.actions;
