/*
 * Configures one country of a scenario: its missions and unlock price.
 */
namespace MapRoom.Meta;

public sealed record CountryMissionsParameters(int countryId, MetaPaymentPrice tasksUnlockPrice, MissionParameters[] missions);
