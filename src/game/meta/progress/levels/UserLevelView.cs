namespace MapRoom.Meta;

/// <summary>Keeps the main menu's level plate current.</summary>
public sealed class UserLevelView(IUserLevelProvider userLevelProvider) : AsyncDataInitializer<IAssetsContainer, IMainMenu>, IUserLevelView
{
    public event UserLevelButtonDelegate? OnClickUserLevelButton;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IMainMenu menu) =>
        new MainMenuItemLoader<UserLevelMainMenuItem>("prefabs/ui/item/main_menu_user_level_panel", Connect).Load(assetsContainer, menu);

    private void Connect(UserLevelMainMenuItem item)
    {
        item.OnClick += () => OnClickUserLevelButton?.Invoke();
        userLevelProvider.OnLevelChanged += ShowLevel;
        userLevelProvider.OnExperienceChanged += ShowExperience;
        ShowLevel();
        ShowExperience();

        void ShowLevel() => item.SetLevel(userLevelProvider.currentUserLevel);
        void ShowExperience() => item.SetExperienceProgress(userLevelProvider.experienceProgress);
    }
}
