namespace Playhouse.Games.MagicSchool;

/// <summary>A finger pulls an element out of the panel: the element, its place, and its picture.</summary>
public sealed class SelectedElementSignal : ASignal<BaseElement, Vector3, Transform>;
