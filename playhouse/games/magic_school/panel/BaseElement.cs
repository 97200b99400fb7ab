namespace Playhouse.Games.MagicSchool;

/// <summary>An element in the panel, with how many of it the child has.</summary>
public abstract class BaseElement : Component, IComparable<BaseElement>
{
    /// <summary>Its picture. What is carried to the raccoon begins there, as large and as turned.</summary>
    internal Transform elementTransform = null!;
    internal GameType _gameType;

    /// <summary>All that is seen of it, which can move without moving the element.</summary>
    internal Transform _place = null!;

    /// <summary>Shown while the child has some of it.</summary>
    internal SceneObject _innerCircle = null!;

    /// <summary>Shown while the child has none.</summary>
    internal SceneObject _greyoutSprite = null!;

    /// <summary>It plays while the element is new.</summary>
    internal ParticleEmitter particles = null!;
    internal SpriteRenderer _number = null!;

    private Sprite[] _numbers = [];
    private int _itemCount;

    public int ItemCount => _itemCount;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<AddElementCountDataSignal>(), AddElementCountDataPrefs);

    protected override void OnStart()
    {
        _numbers = ScrollMenuDragManager.instance!.numbers;
        SwitchParticleState(GameDataPrefs.GetElementsParticlesState(GetUniqueName()) == 1);
        SetNumbersFromData();
    }

    public int CompareTo(BaseElement? other) =>
        other == null ? 1 : (GetGameID(), GetElementID()).CompareTo((other.GetGameID(), other.GetElementID()));

    public abstract string GetGameName();

    public abstract string GetElementName();

    public abstract int GetGameID();

    public abstract int GetElementID();

    /// <summary>Known by it in the store and in all signals, as in "PotionsOrange".</summary>
    public string GetUniqueName() => GetGameName() + GetElementName();

    public string GetGameType() => GetGameName();

    public void SetNumbersFromData()
    {
        _itemCount = GameDataPrefs.GetElementCountByUniqueName(GetUniqueName());
        SetNumbers();
    }

    /// <summary>Changes what is shown. What is taken away leaves the store too.</summary>
    public void AddToItemCount(int amount)
    {
        _itemCount = Math.Clamp(_itemCount + amount, 0, GameDataPrefs.MaxPerElement);
        SetNumbers();
        if (amount < 0)
            AddElementCountDataPrefs(GetUniqueName(), amount);
    }

    public void SetNumbers()
    {
        EnableInnerCircle(_itemCount > 0);
        _number.Sprite = _numbers[_itemCount];
    }

    public void EnableInnerCircle(bool selected)
    {
        _innerCircle.Active = selected;
        _greyoutSprite.Active = !selected;
    }

    public void SwitchParticleState(bool isPlaying)
    {
        // Also when the panel is switched off and on again.
        particles.PlayOnEnable = isPlaying;
        if (isPlaying)
            particles.Play();
        else
            particles.Stop();
    }

    /// <summary>Slides sideways, ever more slowly, and round the ends of the strip.</summary>
    public void DoExtraMove(float extraDistance, float time, Action? onComplete = null)
    {
        Tweens.Kill(Transform);
        Transform.MoveLocalTo((Transform.LocalPosition.X + extraDistance, Transform.LocalPosition.Y), time)
            .OnUpdate(() => ScrollMenuDragManager.instance!.CheckBorders(this))
            .OnDone(onComplete);
    }

    /// <summary>Changes how many are stored, unless another element is meant. One that is added is new.</summary>
    public void AddElementCountDataPrefs(string uniqueName, int amount)
    {
        if (uniqueName != GetUniqueName())
            return;
        GameDataPrefs.AddCountByUniqueName(uniqueName, amount);
        if (amount >= 0)
            MarkAsNew(uniqueName);
    }

    private void MarkAsNew(string uniqueName)
    {
        var mark = GameDataPrefs.GetElementsParticlesState(uniqueName);
        if (mark >= 1)
            return;
        SwitchParticleState(mark == 0);
        ScrollMenuDragManager.instance!.ShowExclamationMark();
        GameDataPrefs.SetElementsParticlesState(uniqueName, 1);
    }
}
