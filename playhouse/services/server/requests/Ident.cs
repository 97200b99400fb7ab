namespace Playhouse.Services;

/// <summary>Makes this device known.</summary>
/// <param name="locale">Two letters: the language that the app speaks.</param>
public sealed class Ident(string locale) : BaseUserRequest
{
    public string Locale => locale;
}
