/*
 * Names the currencies in which a MetaPaymentPrice can be charged.
 */
namespace MapRoom.Meta;

public enum MetaResource
{
    InfluencePoints = 0,
    Credits = 1,
    Gold = 2,
}
