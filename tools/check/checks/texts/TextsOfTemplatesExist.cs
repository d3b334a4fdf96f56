using System.Xml.Linq;

namespace MapRoom.ContentCheck;

/// <summary>Does each term that a template names have a text?</summary>
public sealed class TextsOfTemplatesExist : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var address in pack.Files.List("prefab", ".xml"))
        {
            var values = XDocument.Load(pack.Files.Get(address, ".xml")).Descendants().Attributes().Select(attribute => attribute.Value);
            faults.At($"{address}.xml").Known("text", values.Where(value => value.StartsWith('@')).Select(value => value[1..]), pack.Terms);
        }
    }
}
