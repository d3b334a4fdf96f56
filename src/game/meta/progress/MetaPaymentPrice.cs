/*
 * Pairs an amount with its currency, so that Purchaser.TryPerformPayment can pick the right total
 * to charge.
 */
namespace MapRoom.Meta;

/// <summary>A price in one of the three currencies.</summary>
public readonly record struct MetaPaymentPrice(MetaResource metaResource, int requiredResourcesAmount)
{
    public MetaResource resource => metaResource;
    public int resourceAmount => requiredResourcesAmount;

    /// <summary>
    /// The amount comes first and its icon tag after it: a price in Gold ends in the sprite named
    /// "gold".
    /// </summary>
    public string ToStringWithIcon() => $"{requiredResourcesAmount.ToText()}<sprite=\"text_icons\" name=\"{iconName}\">";

    private string iconName => metaResource switch
    {
        MetaResource.InfluencePoints => "influence_points",
        MetaResource.Credits => "credits",
        MetaResource.Gold => "gold",
        _ => "unknown_resource",
    };
}
