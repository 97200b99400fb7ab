using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>Says what a shape is, as in "red, star". Shapes that are fitted one after the other are described at once.</summary>
public sealed class ShapeAudio : Component
{
    private const string FallbackLanguage = "en";

    internal GameField? mGameField;
    internal ShapeSounds? mShapeSounds;
    internal ShapeDescriptions? mShapeDescriptions;

    /// <summary>The narrator, who falls silent for a description.</summary>
    internal Narrator? _narrator;

    private AudioManager? _voiceManager;
    private int _audioCount;

    /// <summary>Whether a shape is still being described.</summary>
    public bool IsPlay => _audioCount > 0;

    protected override void OnWake() => _voiceManager = IoC.Resolve<AudioManager>(AudioManager.Voice);

    protected override void OnDestroy() => _voiceManager = null;

    /// <param name="shape">It is described in the words of the present game.</param>
    /// <param name="action">Runs at the end; never when this game has no words for the shape.</param>
    public void PlayShapeSound(Shape shape, Action? action)
    {
        if (mGameField == null)
            return;
        var game = $"{mGameField.Level?.Type ?? LevelType.Unknown}";
        var words = mShapeDescriptions?.GetDescriptionWords(game, Languages.Code)
            ?? mShapeDescriptions?.GetDescriptionWords(game, FallbackLanguage);
        if (words != null)
            StartCoroutine(PlayWords(FindClips(words, shape), action));
    }

    /// <summary>A color or size has a form of its own before some names; empty for no word.</summary>
    public string GetSoundId(ShapeDescriptionWords words, Shape shape, DescriptionWord word)
    {
        var id = word switch
        {
            DescriptionWord.Color => shape.ColorId,
            DescriptionWord.Size => shape.SizeId,
            DescriptionWord.Name => shape.FormId,
            _ => "",
        };
        if (word is not (DescriptionWord.Color or DescriptionWord.Size) || !words.Contains(DescriptionWord.Name))
            return id;
        var combined = $"{id}_{shape.FormId}";
        return mShapeSounds?[combined] != null ? combined : id;
    }

    private List<SoundClip> FindClips(ShapeDescriptionWords words, Shape shape)
    {
        var clips = new List<SoundClip>();
        for (var i = 0; i < words.WordCount; i++)
        {
            var id = GetSoundId(words, shape, words.Item(i));
            if ((mShapeSounds?.GetClip(id, Languages.Code) ?? mShapeSounds?.GetClip(id, FallbackLanguage)) is { } clip)
                clips.Add(clip);
        }
        return clips;
    }

    private IEnumerator<Wait> PlayWords(List<SoundClip> clips, Action? action)
    {
        _narrator?.Stop();
        _audioCount++;
        foreach (var clip in clips)
        {
            var player = _voiceManager?.Play(clip);
            // At its end, another description may take it at once.
            while (player is { IsPlaying: true } && player.AudioClip == clip)
                yield return Wait.NextFrame;
        }
        _audioCount--;
        action?.Invoke();
    }
}
