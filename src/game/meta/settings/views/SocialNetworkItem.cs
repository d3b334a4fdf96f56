using Myra.Graphics2D.UI;

namespace MapRoom.Meta;

/// <summary>The cloud's row of the settings: the account's name, or a button to connect.</summary>
public sealed class SocialNetworkItem : View
{
    private const string NetworkParameter = "NETWORK_ID";
    private Panel account = null!;
    private TextLabel socialNetworkHeaderLabel = null!, userSocialNetworkNameLabel = null!, socialNetworkButtonLabel = null!;
    private Plate connectSocialNetworkButton = null!;

    public Plate connectButton => connectSocialNetworkButton;

    public void FillWith(string? socialNetworkId, string? userSocialNetworkName)
    {
        SetActive(!string.IsNullOrEmpty(socialNetworkId));
        socialNetworkHeaderLabel.SetParameter(NetworkParameter, socialNetworkId ?? "");
        socialNetworkButtonLabel.SetParameter(NetworkParameter, socialNetworkId ?? "");
        userSocialNetworkNameLabel.Text = userSocialNetworkName ?? "";
        account.Visible = !string.IsNullOrEmpty(userSocialNetworkName);
        connectSocialNetworkButton.Visible = !account.Visible;
    }
}
