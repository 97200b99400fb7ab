using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>The catalogue of picture books, in every language.</summary>
public sealed class Data
{
    public const string DefaultLocale = "en";

    private static readonly PerRun<IReadOnlyList<string>> _supportedLanguageBooks = new(static () => []);

    private readonly Dictionary<string, Language> _languages = [];

    private Data() { }

    /// <summary>The language of the books: the app's, if books have it, else English.</summary>
    public string CurrentLanguageDataLocale => IsSupportedLanguageByBook(Languages.Code) ? Languages.Code : DefaultLocale;

    /// <summary>Null when a newer catalogue knows other languages than this one.</summary>
    public Language? CurrentLanguageData => _languages.GetValueOrDefault(CurrentLanguageDataLocale);

    internal IEnumerable<Language> AllLanguages => _languages.Values;

    /// <param name="isUpdate">It comes from the server, which knows the app's own languages.</param>
    public static Data Parse(StoreData? response, bool isUpdate)
    {
        var data = new Data();
        _supportedLanguageBooks.Value = GetSupportedLanguagesCode(isUpdate);
        if (response != null)
            foreach (var locale in _supportedLanguageBooks.Value)
                data._languages[locale] = new Language(response, locale);
        UserPreferences.Instance.FirsTimeBooksLoaded = true;
        return data;
    }

    public static IReadOnlyList<string> GetSupportedLanguagesCode(bool isUpdate) =>
        isUpdate ? [.. Languages.Codes] : LocalLegacyLanguagesCode.LanguagesCode;

    public static bool IsSupportedLanguageByBook(string locale) => _supportedLanguageBooks.Value.Contains(locale);
}
