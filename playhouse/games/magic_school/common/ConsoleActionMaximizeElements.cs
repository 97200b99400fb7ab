/*
 * Registers its action with the developer overlay while enabled and removes it under the same
 * name; the action needs a live SelectedElementMaker, and dispatches two signals with the full
 * count for each element of its scroll panel.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Lets developers have nine of each element without earning them.</summary>
public sealed class ConsoleActionMaximizeElements : Component
{
    protected override void OnEnable() => DeveloperOverlay.AddAction(nameof(MaximizeElements), MaximizeElements);

    protected override void OnDisable() => DeveloperOverlay.RemoveAction(nameof(MaximizeElements));

    public void MaximizeElements()
    {
        foreach (var element in SelectedElementMaker.instance!.scrollPanelelements)
        {
            Signals.Get<AddElementCountDataSignal>().Dispatch(element.UniqeName, GameDataPrefs.MaxPerElement);
            Signals.Get<AddToElementCountSignal>().Dispatch(element.UniqeName, GameDataPrefs.MaxPerElement, true);
        }
    }
}
