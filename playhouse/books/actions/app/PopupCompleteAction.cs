namespace Playhouse.Books;

/// <summary>Closes the scene that lies over the page: won by its entry "Complete", given up by "Close".</summary>
public sealed class PopupCompleteAction : BaseAction
{
    public override void InvokeMethod(string? name)
    {
        if (name is "Complete" or "Close")
            player.HidePopup(null, complete: name == "Complete");
        else
            base.InvokeMethod(name);
    }
}
