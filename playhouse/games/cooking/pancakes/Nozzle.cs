using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Lets drops out of a bottle, with a face that enjoys it.</summary>
internal sealed class Nozzle : Component
{
    internal Figure _bottle = null!;
    internal LoopedAction _drops = null!;
    internal DecalByIdCreator _spills = null!;
    internal SoundSource _sound = null!;

    private bool _isOpen;
    private Tween? _squeeze;

    public void Squirt(bool isOpen)
    {
        if (isOpen && !_sound.IsPlaying)
            _sound.Play();
        if (isOpen == _isOpen)
            return;
        _isOpen = isOpen;
        _bottle.Show(isOpen ? "eyes.happy" : "eyes.open");
        _bottle.Show(isOpen ? "mouth.squirt" : "mouth.smile");
        if (isOpen)
        {
            _drops.BeginAction();
            _squeeze = Transform.ScaleTo((0.92f, 1.05f, 1), 0.09f).Endless(Loop.BackAndForth);
        }
        else
        {
            _drops.EndAction();
            _spills.Set();
            _squeeze!.Kill();
            Transform.Scale = Vector3.One;
        }
    }
}
