/*
 * Holds the key of the text that ColoringShare translates on sharing, and the link sent along, by
 * default the store page.
 */
namespace Playhouse.Games.ColoringByTask;

/// <summary>What is said with a shared picture.</summary>
internal sealed class ShareContentData : Asset
{
    internal string _bodyTextTerm = "";
    internal string _defaultUrl = "";
    internal string _androidUrl = AppSettings.StorePage;

    public string BodyTextTerm => _bodyTextTerm;

    public string DefaultUrl => _defaultUrl;

    public string AndroidUrl => _androidUrl;
}
