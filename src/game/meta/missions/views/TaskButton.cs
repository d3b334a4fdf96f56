/*
 * Shows one task with its name, reward, difficulty and medal, or with a lock in place of the
 * difficulty icon. FillWith sets everything, and SetUnlocked later swaps only the parts that
 * depend on the lock.
 */
namespace MapRoom.Meta;

public sealed class TaskButton : PlateView<TaskButton>
{
    private TextLabel taskText = null!, rewardLabel = null!, hint = null!;
    private Picture difficultyIcon = null!, lockObject = null!, medal = null!;
    private string _difficulty = "";

    public string? nameId => taskText.Term;
    public bool isLocked => lockObject.Visible;

    public void FillWith(IShortMissionUIInfo info)
    {
        // Kept because ShowLock builds the hint from it, both below and when SetUnlocked is called
        // later; it has to be set before ShowLock.
        _difficulty = info.difficulty;
        taskText.Term = info.nameId;
        rewardLabel.Text = info.reward.ToText();
        difficultyIcon.Name = "difficulty_" + info.difficulty;
        difficultyIcon.Tone = info.difficulty switch
        {
            "easy" => Tone.Good,
            "normal" => Tone.Warn,
            _ => Tone.Foe,
        };
        medal.Visible = info.completed;
        ShowLock(!info.isUnlocked);
    }

    public void SetUnlocked() => ShowLock(false);

    private void ShowLock(bool isLocked)
    {
        lockObject.Visible = isLocked;
        difficultyIcon.Visible = !isLocked;
        // An open task with the difficulty "easy" gets "ui/ID_DIFFICULTY_EASY". The invariant
        // upper case keeps the key the same under any system language.
        hint.Term = isLocked ? "menu/ID_WIN_EARLIER" : "ui/ID_DIFFICULTY_" + _difficulty.ToUpperInvariant();
        plate.SetLook(isLocked ? "rowLocked" : "row");
    }
}
