/*
 * Fills the details popup from an IDetailedInfo. The parameters go either to rows built from a
 * template or to one joined text; FillWith hands the unused form an empty list, which hides it.
 * OnCreated builds the row list, so it must run before FillWith.
 */
using Myra.Graphics2D.UI;

namespace MapRoom.World;

public sealed class DetailedInfoWidget : GuiWidget, IDetailedInfoWidget
{
    private TextLabel nameLable = null!, descriptionLable = null!, simpleParameters = null!;
    private Widget researched = null!, iconRect = null!, simpleParametersSheet = null!;
    private Picture icon = null!;
    private Column militaryParametersParent = null!;
    private Template parameter = null!;
    private ViewList<DetailedParameter> _parameters = null!;

    public void FillWith(IDetailedInfo detailedInfo)
    {
        // An empty postscript would leave a space after the name; TrimEnd removes it.
        nameLable.Text = $"{Wording.Of(detailedInfo.nameId)} {detailedInfo.postscriptToName}".TrimEnd();
        descriptionLable.Term = detailedInfo.descriptionId;
        researched.Visible = detailedInfo.researched;
        icon.Sprite = detailedInfo.icon;
        iconRect.Visible = detailedInfo.icon != null;
        // Both forms are set on each call, so that a popup filled again drops the form it used
        // before.
        ShowRows(detailedInfo.isFullUnitParameters ? detailedInfo.infos : []);
        ShowText(detailedInfo.isFullUnitParameters ? [] : detailedInfo.infos);
    }

    public void Show() => Open();

    protected override void OnCreated()
    {
        base.OnCreated();
        _parameters = new ViewList<DetailedParameter>(this, parameter, militaryParametersParent);
    }

    private void ShowRows(IReadOnlyList<IParameterDetailedInfo> infos)
    {
        militaryParametersParent.Visible = infos.Count > 0;
        _parameters.Fill(infos, (row, info) => row.SetParam(info.parameterName, info.parameterValue));
    }

    private void ShowText(IReadOnlyList<IParameterDetailedInfo> infos)
    {
        simpleParametersSheet.Visible = infos.Count > 0;
        // Two infos give "name value<br>name value"; an empty list gives an empty text.
        simpleParameters.Text = string.Join("<br>", infos.Select(info => $"{info.parameterName} {info.parameterValue}"));
    }
}
