namespace Playhouse.Shell;

/// <summary>The languages that can be chosen, each named as <see cref="Languages.Name"/> has it.</summary>
public enum LanguageCode
{
    English,
    Russian,
    German,
    Spanish,
    Italian,
    Portuguese,
    French,
    Dutch,
    Swedish,
}
