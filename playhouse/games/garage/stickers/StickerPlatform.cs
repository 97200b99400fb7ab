using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Garage;

/// <summary>Offers one sticker. When a child takes it, the platform sinks out of sight and brings the next one.</summary>
public sealed class StickerPlatform : SinkingPlatform
{
    /// <summary>The name by which stickers find their platform.</summary>
    internal string stickerType = "";
    internal Template[] stickerTemplates = [];

    /// <summary>The child earns them one by one.</summary>
    internal Template[] _extendedStickerTemplates = [];

    /// <summary>
    /// Offers the earned stickers first, beginning with the latest, and then its own in their order. Other platforms shuffle their own.
    /// </summary>
    internal bool _isFree;

    /// <summary>Has the states "pinFall1" to "pinFall4" and "pinAppear".</summary>
    internal Animator? pin;

    private const int WaysToFall = 4;

    private readonly Queue<Template> _stickersTemplatesQueue = [];

    public StickerPlatform() => _moveTime = 0.3f;

    protected override void OnStart()
    {
        if (_isFree)
            QueueEarnedStickers();
        else
            Chance.Shuffle(stickerTemplates);
        foreach (var template in stickerTemplates)
            _stickersTemplatesQueue.Enqueue(template);
        CreateNextSticker();
    }

    public void CreateNextSticker()
    {
        if (!_stickersTemplatesQueue.TryDequeue(out var template))
            return;
        _stickersTemplatesQueue.Enqueue(template);

        var sticker = template.MakeAsleep();
        sticker.Get<BaseSticker>()!.type = stickerType;
        SceneObject.Add(sticker);
        Bring(sticker);
    }

    public override void PopIn(Action? onComplete = null)
    {
        pin?.PlayFrom($"pinFall{Chance.Range(1, WaysToFall + 1)}", 0);
        base.PopIn(onComplete);
    }

    public override void PopUp(Action? onComplete = null)
    {
        pin?.PlayFrom("pinAppear", 0);
        base.PopUp(onComplete);
    }

    /// <summary>Their number comes from a file.</summary>
    private void QueueEarnedStickers()
    {
        var count = Math.Clamp(UserPreferences.Instance.EarnedStickersAmout, 0, _extendedStickerTemplates.Length);
        for (var i = count - 1; i >= 0; i--)
            _stickersTemplatesQueue.Enqueue(_extendedStickerTemplates[i]);
    }
}
