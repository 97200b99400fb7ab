namespace Playhouse.Core;

/// <summary>The terms of a dialog with one button.</summary>
public sealed record TextsForDialog(string TitleTerm = "", string MessageTerm = "", string YesTextTerm = "");
