using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Lives in the counter. Asked for a dance, it climbs out of its hatch, and goes back by itself.</summary>
internal sealed class CounterMouse : Component
{
    /// <summary>Place of the mouse's hatch, as drawn in the counter.</summary>
    private static readonly Vector2 _home = (-5.87f, CafePlaces.CounterTop);

    internal IStatePlayer _states = null!;
    internal SoundSource _voice = null!;

    public static SceneObject Make()
    {
        var figure = Content.Figure("counter-mouse");
        figure.Name = "CounterMouse";
        figure.Transform.Position = _home;
        figure.Add(new SortingGroup { Order = CafePlaces.CounterOrder });
        figure.Add(new BoxCollider { Size = (1.34f, 1.34f), Offset = (0, 0.1f), IsTrigger = true });

        var machine = MouseStateMachine.Make();
        var data = AnimatorData.Of(machine, new RandomClipData(MouseStateMachine.Dance, MouseDanceAnimations.All));
        var animator = figure.Add(new Animator(machine));
        var mouse = figure.Add(new CounterMouse
        {
            _states = figure.Add(new SequentialAnimatorStatePlayer
            {
                _data = data,
                _animator = animator,
                _configurator = figure.Add(new AnimatorParametersConfigurator { _animator = animator }),
                _pathFinder = figure.Add(new StatesPathFinder { _data = data }),
            }),
            _voice = figure.Add(new SoundSource()),
        });
        figure.Add(new TouchReaction { _sound = Content.Sound("mouse-squeak"), _reaction = mouse.Dance });
        return figure;
    }

    /// <summary>Dances after a tap or a finished round. A mouse that is out already isn't interrupted.</summary>
    public void Dance()
    {
        if (_states.GetCurrentState() is { Name: MouseStateMachine.Home or MouseStateMachine.ClimbIn })
            _states.Play([MouseStateMachine.Dance]).Forget();
    }

    public void Sound(string name)
    {
        _voice.Clip = Content.Sound(name);
        _voice.Play();
    }
}
