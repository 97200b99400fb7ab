namespace Playhouse.Shell;

/// <summary>The button of one language.</summary>
public struct LanguageParameter
{
    internal LanguageCode _languageCode;

    /// <summary>The term of the language's name.</summary>
    internal string _languageTerm;
    internal Button _languageButton;

    /// <summary>The button's outline.</summary>
    internal Image _languageImage;
    internal Label _languageText;
}
