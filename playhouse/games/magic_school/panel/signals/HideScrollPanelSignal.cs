namespace Playhouse.Games.MagicSchool;

/// <summary>Takes the panel out of the picture (true) or opens it, in so many seconds.</summary>
public sealed class HideScrollPanelSignal : ASignal<bool, float>;
