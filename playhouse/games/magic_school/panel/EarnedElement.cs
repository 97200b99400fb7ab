namespace Playhouse.Games.MagicSchool;

/// <summary>
/// An element that the child has just earned, by its unique name. Whoever gives it keeps this until the panel has counted it: by then
/// the child may have picked the next one.
/// </summary>
public readonly record struct EarnedElement(string UniqueName)
{
    /// <summary>Seconds in which the panel comes and goes.</summary>
    public const float PanelSeconds = 0.3f;

    public EarnedElement(GameType game, Enum element) : this($"{game}{element}") { }

    /// <summary>Stores the element at once: the child may leave before the panel has counted it.</summary>
    public void Store() => Signals.Get<AddElementCountDataSignal>().Dispatch(UniqueName, 1);

    /// <summary>Opens the panel with the element in its middle.</summary>
    public void ShowInPanel()
    {
        Signals.Get<ElementToCenterSignal>().Dispatch(UniqueName);
        Signals.Get<HideScrollPanelSignal>().Dispatch(false, PanelSeconds);
    }

    /// <summary>Lets the open panel count the element.</summary>
    public void Count() => Signals.Get<AddToElementCountSignal>().Dispatch(UniqueName, 1, true);

    public static void HidePanel() => Signals.Get<HideScrollPanelSignal>().Dispatch(true, PanelSeconds);
}
