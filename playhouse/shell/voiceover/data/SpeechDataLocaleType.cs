namespace Playhouse.Shell;

/// <summary>The names are compared with <see cref="Languages.Code"/>.</summary>
public enum SpeechDataLocaleType
{
    en,
    ru,
    de,
}
