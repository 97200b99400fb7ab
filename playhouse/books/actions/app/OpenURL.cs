/*
 * Start puts a click handler on the mesh of its node, and a click that counts as a tap opens the
 * address. The handler stays until StopPlaying removes it.
 */
namespace Playhouse.Books;

/// <summary>Makes a link of its node.</summary>
public sealed class OpenURL : BaseAction
{
    internal string? url;

    /// <summary>Whether it listens to the taps on its node.</summary>
    internal bool eventAssigned;

    protected override void ReadSettings(Table data)
    {
        url = data["url"] as string;
    }

    public override void Start()
    {
        // Removes an earlier handler, so that starting twice doesn't make one tap count twice.
        StopPlaying();
        if (targetNode.Alive()?.meshComponent is not { } mesh)
            return;
        mesh.AddEvent(PointerEventType.Click, OnClick);
        eventAssigned = true;
    }

    public override void StopPlaying()
    {
        if (eventAssigned)
            targetNode.Alive()?.meshComponent?.RemoveEvent(PointerEventType.Click, OnClick);
        eventAssigned = false;
    }

    private void OnClick(PointerEvent pointer)
    {
        if (pointer.TappedNode() == null)
            return;
        if (!string.IsNullOrWhiteSpace(url))
            player.playerStoreBinding.OpenURL(url.Trim());
        InvokeRelations("Start");
        // Follows the exit without calling Complete, whose StopPlaying would end the link after
        // one tap.
        InvokeRelations("Complete");
    }
}
