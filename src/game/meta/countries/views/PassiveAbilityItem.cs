/*
 * Draws one line of the passive ability list; a locked ability gets the second tone, the lock
 * object and frames of its own.
 */
using Myra.Graphics2D.UI;

namespace MapRoom.Meta;

public sealed class PassiveAbilityItem : View
{
    private TextLabel description = null!;
    private Widget lockedObject = null!;

    public void FillWith(ICountryPassiveAbilityInfo info, bool isEven)
    {
        description.Text = info.description;
        description.Tone = info.isLocked ? Tone.Second : Tone.Main;
        lockedObject.Visible = info.isLocked;
        // The frames named even go to lines where isEven is false: index 0 gets row_normal, index
        // 1 row_even.
        Root.Background = Skin.Current.Frame((info.isLocked, isEven) switch
        {
            (true, true) => "row_locked",
            (true, false) => "row_locked_even",
            (false, true) => "row_normal",
            (false, false) => "row_even",
        });
    }
}
