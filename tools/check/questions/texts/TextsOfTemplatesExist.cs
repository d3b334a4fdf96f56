using System.Xml.Linq;

namespace MapRoom.ContentCheck;

/// <summary>Does each term that a template names have a text?</summary>
public sealed class TextsOfTemplatesExist : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        var terms = pack.Texts.Values.SelectMany(texts => texts.Keys).ToHashSet();
        return from address in pack.Files.List("prefab", ".xml")
               let attributes = XDocument.Load(pack.Files.Get(address, ".xml")).Descendants().Attributes()
               from fault in Find.Unknown("text", attributes.Where(attribute => attribute.Value.StartsWith('@')).Select(attribute => (attribute.Value[1..], $"{address}.xml")), terms)
               select fault;
    }
}
