/*
 * Sets the flag once at the start and again at each language change, until the object is
 * destroyed.
 */
namespace Playhouse.Shell;

/// <summary>Shows the flag of the language in which books are read.</summary>
public sealed class LanguageFlag : Component
{
    internal Image img = null!;
    internal (string code, Sprite spr)[] languages = [];

    protected override void OnStart()
    {
        Show(LocaleManager.instance.LanguageCode);
        LocaleManager.instance.OnLanguageChange += Show;
    }

    protected override void OnDestroy() => LocaleManager.instance.OnLanguageChange -= Show;

    private void Show(string wanted)
    {
        // The first entry with this code wins; without one, the image keeps the sprite it has.
        foreach (var (code, spr) in languages)
            if (code == wanted)
            {
                img.Sprite = spr;
                return;
            }
    }
}
