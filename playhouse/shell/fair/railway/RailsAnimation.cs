namespace Playhouse.Shell;

/// <summary>
/// Lets the railway behind the rides take turns: "Variant" becomes 0 or 1, as the ride in the middle has an even or odd place.
/// </summary>
public sealed class RailsAnimation : StateBehaviour
{
    private static readonly NameId _variant = "Variant";

    public override void OnEnter(Animator animator) => animator.Set(_variant, (MainMenuManager.currentAttraction?.index ?? 0) % 2);
}
