namespace Playhouse.Gameplay;

/// <summary>Asks a scroll to bring one of its objects to the center.</summary>
public delegate void ScrollToObject(int id, float duration, Ease ease, Action? complete);
