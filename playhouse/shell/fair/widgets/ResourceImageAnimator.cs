namespace Playhouse.Shell;

/// <summary>
/// Plays drawings of a pack one after the other, like a flip-book: those called path + name + number, or rather their twins with "@2x"
/// at the end.
/// </summary>
public sealed class ResourceImageAnimator : Component
{
    /// <summary>Empty for the scene's own pack; another one's ends with a slash.</summary>
    internal string path = "";
    internal string imageName = "";
    internal int fromIndex;
    internal int toIndex;
    internal RawImage image = null!;

    /// <summary>Seconds for each picture.</summary>
    internal float animationSpeed;
    internal bool loop = true;

    /// <summary>It turns back at each end, and shows the picture there twice.</summary>
    internal bool pinpong = true;
    internal bool playOnEnable;

    private Sprite?[] textures = [];
    private Coroutine? _playing;

    protected override void OnEnable()
    {
        if (playOnEnable)
            Play();
    }

    protected override void OnDisable() => Stop();

    public void Play()
    {
        LoadImages();
        _playing?.Stop();
        _playing = StartCoroutine(NukeMethod());
    }

    public void Stop()
    {
        _playing?.Stop();
        UnloadImages();
    }

    /// <summary>A number without a drawing shows nothing.</summary>
    public void LoadImages() => textures = Content.Series(path + imageName, fromIndex, toIndex);

    public void UnloadImages()
    {
        image.Texture = null;
        textures = [];
    }

    private IEnumerator<Wait> NukeMethod()
    {
        var (frame, step) = (0, 1);
        var pause = Wait.Seconds(animationSpeed);
        while (textures.Length > 0)
        {
            Show(textures[frame]);
            yield return pause;
            frame += step;
            if (frame >= 0 && frame < textures.Length)
                continue;
            if (!loop)
                yield break;
            if (pinpong)
                step = -step;
            frame = step > 0 ? 0 : textures.Length - 1;
        }
    }

    private void Show(Sprite? picture)
    {
        image.Texture = picture?.Texture;
        if (picture is not { Source: var part, Texture: var page })
            return;
        var whole = new Rect(0, 0, page.Width, page.Height);
        image.Source = Rect.Between(whole.ShareOf(part.Min), whole.ShareOf(part.Max));
    }
}
