namespace Playhouse.Games.MagicSchool;

/// <summary>A text and the term that it shows in the app's language.</summary>
public sealed record UITextLocalizeItem(Label Text, string LocalizationTerm);
