using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The sheep below it, which it sends along one path, one after another.</summary>
internal sealed class SheepsPool : SoleComponent<SheepsPool>, IPointerDown
{
    /// <summary>Set in a menu, where the sheep leap without anybody having to fall asleep.</summary>
    internal bool isMenu;

    /// <summary>Points of a sheep's way, counted from its parent.</summary>
    internal Vector3[] paths = [];
    internal SheepController[] sheepController = [];
    internal SoundSource? startShowSound;

    /// <summary>Seconds for one pass.</summary>
    internal float timeTween;
    internal Vector3 _defaultPosition = (7, 0, 0);

    protected override void OnStart()
    {
        PublishIfFirst();
        if (!isMenu)
            return;
        _defaultPosition = paths[0];
        ShowSheeps();
    }

    // At the press already: by the time that a small finger lifts, the sheep has leapt away from under it.
    public void OnPointerDown(PointerEvent pointer) => pointer.Hit?.Get<SheepController>()?.PressSheep();

    public void ShowSheeps()
    {
        foreach (var (i, sheep) in sheepController.Index())
            sheep.MoveSheep(paths, delay: isMenu ? 2 * i : 1 + 3 * i, timeTween);
        startShowSound?.Play();
    }

    /// <summary>Lets the sheep that are still about fade away, for a quiet night.</summary>
    public void EndPasses()
    {
        foreach (var sheep in sheepController)
            sheep.Leave();
    }

    public void ResetSheeps()
    {
        foreach (var sheep in sheepController)
        {
            sheep.ResetSheep();
            if (isMenu)
                sheep.Transform.LocalPosition = _defaultPosition;
            else
                sheep.Transform.Position = _defaultPosition;
        }
    }
}
