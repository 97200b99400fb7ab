using Playhouse.Services;

namespace Playhouse.Games.Shapes;

/// <summary>Opens the game that its object is named after, once.</summary>
public sealed class MainMenuButton : Component
{
    internal MainMenuForm? _menuForm;

    private bool _isClick;

    /// <param name="button">Its name is the game's.</param>
    public void OnClick(SceneObject button)
    {
        if (_isClick)
            return;
        _isClick = true;
        AppTrackQ7.Current?.CurrentMiniGameType = SceneObject.Name;
        AppTrackQ7.Current?.SendEventWithTwoParams(ConstantsAnalyticsQ7.IndoorTapOnSubGame);
        _menuForm?.OnGameButton(button);
    }
}
