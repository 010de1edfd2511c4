export const address = {
  update_address: {
    title: 'Address',
    change: 'Change',
    city: 'City or province',
    choose_city: 'Choose your city or province',
    district: 'District',
    choose_district: 'Choose your district',
    ward: 'Ward',
    choose_ward: 'Choose your ward',
    address: 'House number and street',
    address_placeholder: 'For example: 25 Nguyen Thi Minh Khai',
    update: 'Save the address',
    success: 'Your address has been saved.',
  },
};
