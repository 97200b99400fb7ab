using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>The popups that the back key closes, the topmost last.</summary>
public sealed class PopupsContainer : SoleComponent<PopupsContainer>
{
    internal readonly List<PopupForm> popupsAtScene = [];

    protected override void OnWake() => PublishIfFirst();

    public static void AddPopup(PopupForm popup) => instance?.popupsAtScene.Add(popup);

    public static void RemovePopup(PopupForm popup) => instance?.popupsAtScene.Remove(popup);

    public static void RemoveLastPopup()
    {
        if (instance?.popupsAtScene is [.., var popup])
            RemovePopup(popup);
    }

    /// <summary>False when there is nothing to close.</summary>
    public static bool HideActive()
    {
        if (instance?.popupsAtScene is not [.., var popup])
            return false;
        // A document lies over the popup that opened it.
        if (popup.Manager?.TopForm is { Type: FormType.Dialog } document and not PopupForm)
            document.DeactivateSelf();
        else
            popup.Hide();
        return true;
    }
}
