using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>Opens a page to paint on, and keeps the painting on the disk.</summary>
internal sealed class PageCanvas : Component
{
    /// <summary>
    /// A painted page with the lines "_LinesTex". It is opaque: the alpha of its paint tells how much of that lies under the lines, and is
    /// 0 for what covers them.
    /// </summary>
    public static readonly Shader PaperShader = new("ColoringPage", """
        vec4 shade()
        {
            vec4 paint = picture();
            vec4 lines = _LinesTexIsSet ? _LinesTexAt(uv) * paint.a : vec4(0.0);
            return vec4(lines.rgb + paint.rgb * (1.0 - lines.a), 1.0) * tint;
        }
        """,
        ShaderProperty.MainTexture,
        new("_LinesTex", ShaderPropertyKind.Texture));

    /// <summary>Opened when no page was selected.</summary>
    internal PageConfig? _editorPage;

    /// <summary>Shows paint and lines, with the <see cref="PaperShader"/>.</summary>
    internal SpriteRenderer _paper = null!;

    /// <summary>Raised before the page may be left: what has yet to happen to the painting happens now.</summary>
    internal readonly SceneEvent _finishing = new();

    /// <summary>Raised when there is nothing to paint on. The scene should lead back.</summary>
    internal readonly SceneEvent _failed = new();

    /// <summary>Seconds from the last change until the painting is saved.</summary>
    private const float SaveDelay = 3;

    private static readonly NameId _linesTexture = "_LinesTex";

    private static readonly PerRun<PageConfig?> _selectedPage = new();

    /// <summary>Counts the pages that were to be opened. Several may be on their way, of which only the last one opens.</summary>
    private int _requests;
    private ContentLoad? _drawing;

    /// <summary>The lines, read when the page is opened, since that would hold up a photo.</summary>
    private Bitmap? _lines;
    private int _seenVersion;
    private int _savedVersion;
    private float _restTime;

    /// <summary>The page that the next canvas opens.</summary>
    public static PageConfig? SelectedPage
    {
        get => _selectedPage.Value;
        set => _selectedPage.Value = value;
    }

    public PageConfig? ActivePage { get; private set; }

    /// <summary>Null until the page is open.</summary>
    public Sheet? Sheet { get; private set; }

    public LineConfig Line { get; } = new();

    // The loading screen stays until there is something to see.
    protected override void OnWake() => GlobalSceneManager.Instance.SelfInitializeScreen = true;

    protected override void OnStart()
    {
        if ((SelectedPage ?? _editorPage) is { } page)
            SetActivePageConfig(page);
        else
            Fail("No page is selected");
    }

    protected override void OnFrame()
    {
        if (Sheet == null)
            return;
        _restTime = Sheet.Version == _seenVersion ? _restTime + Clock.UnscaledFrameTime : 0;
        _seenVersion = Sheet.Version;
        if (_restTime >= SaveDelay)
            Save();
    }

    protected override void OnPause(bool paused) => FinishAndSave();

    protected override void OnDisable() => FinishAndSave();

    protected override void OnDestroy() => Close();

    public void SetActivePageConfig(PageConfig page)
    {
        FinishAndSave();
        Close();
        ActivePage = page;
        Open(page, ++_requests).Forget();
    }

    /// <summary>A picture of the whole page with its lines.</summary>
    public Bitmap TakeFullPicture() => PagePicture.Make(Sheet?.Paint ?? CleanPaper(), _lines);

    public void Undo() => Sheet?.Undo();

    public void Redo() => Sheet?.Redo();

    private async Task Open(PageConfig page, int request)
    {
        var reading = Paintings.Read(page);
        var areas = page is ColoringPageConfig drawing ? await LoadDrawing(drawing) : PageAreas.Blank(PageConfig.Width, PageConfig.Height);
        var painting = await reading ?? CleanPaper();
        if (IsGone || request != _requests)
            return;
        if (areas == null)
        {
            Fail($"The drawing of page \"{page.Name}\" is missing or damaged");
            return;
        }

        Sheet = new Sheet(painting, areas);
        _seenVersion = _savedVersion = Sheet.Version;
        _paper.Sprite = new Sprite(painting);
        if (page is ColoringPageConfig { OutlineAddress: var lines })
            ShowLines(Content.Art(lines));
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
    }

    /// <summary>Loads the lines and areas of a drawing. Null when something is wrong with them.</summary>
    private async Task<PageAreas?> LoadDrawing(ColoringPageConfig page)
    {
        var lines = _drawing = Content.Load(page.OutlineAddress).BoundTo(SceneObject);
        await lines;
        if (lines.Failed || Content.Bytes(page.RegionsAddress) is not { } areas)
            return null;
        try
        {
            return PageAreas.Read(areas.Span);
        }
        catch (InvalidDataException error)
        {
            Log.Error($"The areas of page \"{page.Name}\": {error.Message}");
            return null;
        }
    }

    private void ShowLines(Sprite lines)
    {
        var (material, texture, source) = (_paper.Material!, lines.Texture, lines.Source);
        material.SetTexture(_linesTexture, texture);
        material.SetScale(_linesTexture, (source.Width / texture.Width, source.Height / texture.Height));
        material.SetOffset(_linesTexture, (source.X / texture.Width, source.Y / texture.Height));
        _lines = Bitmap.Of(lines);
    }

    private static Bitmap CleanPaper()
    {
        var paper = new Bitmap(PageConfig.Width, PageConfig.Height) { IsOpaque = true };
        paper.Fill(Color.White);
        return paper;
    }

    private void Fail(string reason)
    {
        Log.Error($"{reason}: there is nothing to paint on");
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
        _failed.Raise();
    }

    private void FinishAndSave()
    {
        _finishing.Raise();
        Sheet?.Finish();
        Save();
    }

    private void Save()
    {
        if (Sheet == null || Sheet.Version == _savedVersion)
            return;
        _savedVersion = Sheet.Version;
        // The disk takes its time, and the sheet may be left meanwhile.
        Paintings.Save(ActivePage!, Bitmap.Of(Sheet.Paint));
    }

    private void Close()
    {
        _drawing?.Release();
        _drawing = null;
        _lines = null;
        _paper.Material!.SetTexture(_linesTexture, null);
        _paper.Sprite = null;
        Sheet?.Paint.Dispose();
        Sheet = null;
    }
}
