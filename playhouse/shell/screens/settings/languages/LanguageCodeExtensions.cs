/*
 * Ties enum members to Languages by their exact names, so renaming a member breaks the match.
 */
namespace Playhouse.Shell;

public static class LanguageCodeExtensions
{
    public static bool IsCurrent(this LanguageCode language) => language.ToString() == Languages.Name;

    public static bool HasTexts(this LanguageCode language) => Languages.Has(language.ToString());
}
