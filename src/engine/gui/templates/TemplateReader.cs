using System.Reflection;
using System.Xml;
using System.Xml.Linq;
using MapRoom.Engine.Assets;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>Parses one template. Unknown names throw with file, line and the nearest valid name.</summary>
internal sealed class TemplateReader(ViewTemplates templates, ViewTypes views, string address)
{
    private const string Part = "Part", Template = "Template";
    private static readonly string[] Special = ["Id", "Fill", "Count", "Class", "Style", "Template"];
    private static readonly Dictionary<string, string> ShortNames = new()
    {
        ["Align"] = nameof(Widget.HorizontalAlignment),
        ["VAlign"] = nameof(Widget.VerticalAlignment),
        ["Text"] = nameof(TextLabel.Written),
    };

    public ControlPart Read(string file)
    {
        var root = XElement.Load(file, LoadOptions.SetLineInfo);
        return Read(root, parent: null);
    }

    private ControlPart Read(XElement element, Type? parent)
    {
        try
        {
            return element.Name == Part ? ReadPart(element) : ReadControl(element, parent);
        }
        catch (Exception error) when (error is InvalidDataException or FormatException && !error.Message.Contains(".xml"))
        {
            throw new InvalidDataException($"{address}.xml: line {((IXmlLineInfo)element).LineNumber}: {error.Message}", error);
        }
    }

    /// <summary>Another file's template, with the attributes given here in place of its own.</summary>
    private ControlPart ReadPart(XElement element)
    {
        var part = templates.GetPart((string?)element.Attribute(Template) ?? throw new InvalidDataException("a Part names its Template"));
        return ReadCommon(element, part, part.Constructor.DeclaringType!);
    }

    private ControlPart ReadControl(XElement element, Type? parent)
    {
        var type = Controls.Find(element.Name.LocalName);
        var constructor = type.GetConstructor([typeof(string)]) ?? type.GetConstructor([])!;
        var hasStyle = constructor.GetParameters().Length > 0;
        var part = new ControlPart($"{address}.xml: line {((IXmlLineInfo)element).LineNumber}", constructor,
            hasStyle ? [(string?)element.Attribute("Style") ?? ""] : []);
        part = part with { Values = [.. Controls.Defaults(type, parent)] };
        return ReadCommon(element, part, type) with
        {
            Children = [.. element.Elements().Where(static child => child.Name != Template).Select(child => Read(child, type))],
            Templates = [.. element.Elements(Template).Select(ReadInnerTemplate)],
        };
    }

    private ControlPart ReadCommon(XElement element, ControlPart part, Type type)
    {
        var view = (string?)element.Attribute("Class") is { } name ? new ViewClass(views.Get(name)) : part.View;
        var attributes = element.Attributes().Where(static attribute => !Special.Contains(attribute.Name.LocalName))
            .ToLookup(static attribute => char.IsLower(attribute.Name.LocalName[0]));
        return part with
        {
            Id = (string?)element.Attribute("Id") ?? part.Id,
            Count = (int?)element.Attribute("Count") ?? part.Count,
            Fills = (bool?)element.Attribute("Fill") ?? part.Fills,
            View = view,
            Settings = [.. part.Settings, .. attributes[true].Select(attribute => ReadSetting(view, attribute))],
            Values = [.. part.Values, .. attributes[false].Select(attribute => ReadValue(type, attribute))],
        };
    }

    /// <summary>A template inside a template: a row or card that the view makes when it knows its data.</summary>
    private (string, ViewTemplate) ReadInnerTemplate(XElement element)
    {
        var name = (string?)element.Attribute("Id") ?? throw new InvalidDataException("a Template needs an Id");
        return (name, new ViewTemplate($"{address}#{name}", Read(element.Elements().Single(), parent: null)));
    }

    private static (FieldInfo, object) ReadSetting(ViewClass? view, XAttribute attribute)
    {
        var name = attribute.Name.LocalName;
        var field = view?.Setting(name) ?? throw new InvalidDataException($"«{name}» is a setting, but the element has no Class");
        return (field, Values.Read(field.FieldType, attribute.Value));
    }

    private static (PropertyInfo, Func<Skin, object>) ReadValue(Type type, XAttribute attribute)
    {
        var name = ShortNames.GetValueOrDefault(attribute.Name.LocalName, attribute.Name.LocalName);
        var property = Controls.FindProperty(type, name)
            ?? throw Unknown.Name($"attribute of {type.Name}", attribute.Name.LocalName,
                type.GetProperties().Select(static known => known.Name));
        return (property, Values.ReadScaled(property, attribute.Value));
    }
}
