using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Shows the buttons for photos as soon as there is something to photograph.</summary>
public sealed class DressingPhotoButtonsChanger : Component
{
    internal SceneObject[] _buttons = [];

    /// <summary>Done at each change until the buttons are seen, that one included.</summary>
    internal IAction _firstShowAction = null!;

    public void ChangeButtons()
    {
        var rooms = ScenesManagerDressing.instance!;
        foreach (var button in _buttons)
            button.Active = rooms.CanShowButtons;
        if (rooms.NotFirstShowButtons)
            return;
        _firstShowAction.DoAction();
        rooms.SetNotFirstShowButtons(rooms.CanShowButtons);
    }
}
