using Playhouse.Books.FlipBook;

namespace Playhouse.Books;

// The pictures of a scene in a book on a table, which become the materials of the two open pages.
public sealed partial class Scene
{
    internal static readonly NameId _active = "_Active";
    internal static readonly NameId _index = "_Index";

    private static readonly NameId _mainTexture = "_MainTex";
    private static readonly NameId _textTexture = "_TextTex";
    private static readonly NameId _karaokeTexture = "_KaraokeTex";
    private static readonly NameId _activeTexture = "_ActiveTex";

    private Material? _leftPage;
    private Material? _rightPage;

    /// <summary>A scene whose picture covers both open pages of a book on a table.</summary>
    internal bool IsSpread => type is Type.Contents or Type.Scene3D or Type.ReadPage;

    /// <summary>The material of this page of a book on a table; null in other books.</summary>
    public Material? LeftPage => _leftPage ??= CopyOf(player.flipBook?.defaultLeftPage);

    /// <inheritdoc cref="LeftPage"/>
    public Material? RightPage => _rightPage ??= CopyOf(player.flipBook?.defaultRightPage);

    /// <summary>The materials of both pages. Empty in a book without a table.</summary>
    internal Material[] PageMaterials => LeftPage is { } left && RightPage is { } right ? [left, right] : [];

    /// <summary>The number by which the page shaders know a text or a button: the red channel of the page's mask pictures.</summary>
    internal int NumberOf(BaseComponent printed)
    {
        var number = 1;
        foreach (var child in children)
        {
            if (child.karaokeComponent == printed)
                break;
            if (child.karaokeComponent != null)
                number++;
            if (child.buttonComponent == printed)
                break;
            if (child.buttonComponent != null)
                number++;
        }
        return number;
    }

    private void RegisterPages()
    {
        if (!IsSpread)
            return;
        RegisterPage("left_page", texture => LeftPage?.SetTexture(_mainTexture, texture));
        RegisterPage("right_page", texture => RightPage?.SetTexture(_mainTexture, texture));
        if (!HasPage("text"))
            return;
        var hasKaraoke = HasPage("karaoke");
        var shader = !hasKaraoke ? PageShaders.Text
            : HasPage("active") ? PageShaders.KaraokeActive
            : PageShaders.Karaoke;
        RegisterLayer("text", _textTexture, shader);
        RegisterLayer("karaoke", _karaokeTexture, shader, (_index, 1), ("_From", 0), ("_To", 0));
        RegisterLayer("active", _activeTexture, shader, (_active, -1));
    }

    /// <summary>A picture over both pages. The numbers in those of "karaoke" and "active" must not run into each other.</summary>
    /// <param name="dark">Initial numbers of the shader, with which nothing is lit.</param>
    private void RegisterLayer(string key, NameId property, Shader shader, params (NameId Property, float Value)[] dark)
    {
        RegisterPage(key, texture =>
        {
            texture?.Smooth = property == _textTexture;
            foreach (var page in PageMaterials)
            {
                page.Shader = shader;
                page.SetTexture(property, texture);
                page.SetScale(property, (0.5f, 1));
                page.SetOffset(property, (page == _rightPage ? 0.5f : 0, 0));
                foreach (var (number, value) in dark)
                    page.SetNumber(number, value);
            }
        });
    }

    /// <summary>Shows a picture of the record once it is loaded. Without it, a page is plain paper.</summary>
    private void RegisterPage(string key, Action<Texture?> show)
    {
        if (GetLocale(key) is not { Length: > 0 } picture)
            return;
        player.assetsManager.SetResourceTag(picture, AssetsManager.PageTag);
        if (player.assetsManager.Register(this, picture, show) == null)
            Log.Warn($"{this} has no picture \"{picture}\"");
    }

    private bool HasPage(string key) => GetLocale(key) is { } picture && player.assetsManager.HasResource(picture);

    private static Material? CopyOf(Material? page) => page == null ? null : new Material(page);
}
