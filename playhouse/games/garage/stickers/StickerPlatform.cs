using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Garage;

/// <summary>Offers one sticker. When a child takes it, the platform sinks out of sight and brings the next one.</summary>
public sealed class StickerPlatform : Component
{
    /// <summary>By which stickers find their platform.</summary>
    internal string stickerType = "";
    internal Template[] stickerTemplates = [];

    /// <summary>The child earns them one by one.</summary>
    internal Template[] _extendedStickerTemplates = [];

    /// <summary>Brings the earned stickers first, the latest at the front, and then its own in their order. Otherwise it shuffles its own.</summary>
    internal bool _isFree;

    /// <summary>Has the states "pinFall1" to "pinFall4" and "pinAppear".</summary>
    internal Animator? pin;

    /// <summary>How far down it is out of sight.</summary>
    internal float _depth = 5;

    private const float MoveSeconds = 0.3f;
    private const int WaysToFall = 4;

    private readonly Queue<Template> _stickersTemplatesQueue = [];
    private float _platformStartYPosition;

    protected override void OnStart()
    {
        _platformStartYPosition = Transform.LocalPosition.Y;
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
        sticker.Active = false;
        var collider = sticker.Get<Collider>()!;
        collider.Enabled = false;
        SceneObject.Add(sticker);
        PopIn(() =>
        {
            sticker.Active = true;
            pin?.PlayFrom("pinAppear", 0);
            Get<Sound>()?.PlaySound();
            PopUp(() => collider.Enabled = true);
        });
    }

    public void PopIn(Action? onComplete = null)
    {
        pin?.PlayFrom($"pinFall{Chance.Range(1, WaysToFall + 1)}", 0);
        Transform.MoveLocalYTo(_platformStartYPosition - _depth, MoveSeconds).OnDone(onComplete);
    }

    public void PopUp(Action? onComplete = null) =>
        Transform.MoveLocalYTo(_platformStartYPosition, MoveSeconds).OnDone(onComplete);

    /// <summary>Their number comes from a file.</summary>
    private void QueueEarnedStickers()
    {
        var count = Math.Clamp(UserPreferences.Instance.EarnedStickersAmout, 0, _extendedStickerTemplates.Length);
        for (var i = count - 1; i >= 0; i--)
            _stickersTemplatesQueue.Enqueue(_extendedStickerTemplates[i]);
    }
}
