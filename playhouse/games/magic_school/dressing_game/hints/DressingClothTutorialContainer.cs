namespace Playhouse.Games.Dressing;

/// <summary>Shows one kind of clothes after the other, in a new order in each dressing room: the next one once the child has done it.</summary>
public sealed class DressingClothTutorialContainer : Component, IDressingTutorialContainer
{
    private const int DefaultIndex = 0;

    internal readonly List<DressingClothTutorial> _dressingTutorials = [];

    private int _index = DefaultIndex;

    protected override void OnEnable() => Signals.Get<SuccessClothSignal>().AddListener(Advance);

    protected override void OnStart() => Chance.Shuffle(_dressingTutorials);

    protected override void OnDisable() => Signals.Get<SuccessClothSignal>().RemoveListener(Advance);

    public IDressingTutorial GetDressingTutorial() => _dressingTutorials[_index];

    private void Advance(ClothType type)
    {
        if (type != _dressingTutorials[_index].ClothType)
            return;
        if (++_index == _dressingTutorials.Count)
            _index = DefaultIndex;
    }
}
