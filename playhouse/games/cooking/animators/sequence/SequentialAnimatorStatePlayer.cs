/*
 * Plays a list of named states on the base layer by changing parameters step by step. Play turns
 * the names into states, asks the path finder for a way from the current state, and hands it to
 * PlayStates, which has the configurator meet the conditions of each transition and then waits as
 * long as the clip of the next state lasts. One token source stands for the running sequence, and
 * a new sequence, CancelPlay and Dispose all cancel it. The data has to be set before OnWake,
 * which fills the bags of random clips from it.
 */
namespace Playhouse.Games.Cooking;

/// <summary>
/// Leads its animator to states that are asked for by name: it finds the way there, and sets the parameters for each step. States
/// with random clips play another one each time.
/// </summary>
public class SequentialAnimatorStatePlayer : Component, IStatePlayer, IDisposable
{
    internal AnimatorData _data = null!;
    internal Animator _animator = null!;
    internal IParametersConfigurator _configurator = null!;
    internal IStatesPathFinder _pathFinder = null!;

    private const int BaseLayerIndex = 0;

    private readonly Dictionary<string, ShuffleBag<Clip>> _randomClips = [];
    private CancellationTokenSource? _cancellationTokenSource;

    protected override void OnWake()
    {
        foreach (var (state, clips) in _data.RandomClips)
            _randomClips[state] = new ShuffleBag<Clip>(clips);
    }

    protected override void OnDestroy() => Dispose();

    public virtual async Task Play(List<string> stateNames, Action? onPlayed = null)
    {
        // A lone request for the state that is already current ends here, without onPlayed and
        // without stopping a running sequence. A longer list goes on even if it begins with the
        // current state.
        if (GetCurrentState() is not { } source || (stateNames is [var only] && only == source.Name))
            return;
        List<AnimatorState> states = [];
        foreach (var name in stateNames)
        {
            if (GetStateByName(name) is not { } state)
            {
                Log.Error($"Failed to find state for '{name}'");
                return;
            }
            states.Add(state);
        }
        var path = _pathFinder.FindPath(source, states, BaseLayerIndex);
        if (path is [])
        {
            Log.Error($"Failed to find path to state '{string.Join(",", stateNames)}'");
            return;
        }

        try
        {
            // The earlier sequence is cancelled only now, when all names are known and a way is
            // found, so a request that fails before this leaves it running.
            await PlayStates(path, RefreshToken(ref _cancellationTokenSource));
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            Log.Error($"The way to state '{string.Join(",", stateNames)}' broke off", error);
        }
        finally
        {
            onPlayed?.Invoke();
        }
    }

    public virtual void CancelPlay() => _cancellationTokenSource?.Cancel();

    public virtual AnimatorState? GetCurrentState()
    {
        var state = GetStateByName(GetCurrentStateInfo().StateName);
        if (state == null)
            Log.Error("Failed to find current state");
        return state;
    }

    public virtual void Dispose()
    {
        _cancellationTokenSource?.Cancel();
        _cancellationTokenSource?.Dispose();
        // With the source gone, a later CancelPlay or Dispose does nothing, where cancelling a
        // disposed source would throw.
        _cancellationTokenSource = null;
        GC.SuppressFinalize(this);
    }

    /// <param name="states">The first is the present one.</param>
    public async Task PlayStates(AnimatorState[] states, CancellationToken cancellation)
    {
        // Only the first step has to wait for an exit time, since each later one follows a wait
        // for the whole clip of the state it leaves.
        if (states.Length > 1 && GetTransition(states[0], states[1]) is { HasExitTime: true })
            await Wait.Seconds(GetCurrentStateTimeLeft()).Or(cancellation);
        // A path of one state, which an empty list of names gives, has no steps and ends at once.
        for (var i = 0; i < states.Length - 1; i++)
        {
            cancellation.ThrowIfCancellationRequested();
            var next = states[i + 1];
            // The clip is exchanged before the parameters change, as after that the state could
            // begin with the old one.
            RandomizeAnimation(next);
            if (GetTransition(states[i], next) is not { } transition)
                return;
            _configurator.SetParameters(transition.Conditions, _data.AnimatorParametersContainer);
            await Wait.Seconds(next.ClipDuration).Or(cancellation);
        }
    }

    public AnimatorTransition? GetTransition(AnimatorState sourceState, AnimatorState destinationState)
    {
        var transition = sourceState.TransitionTo(destinationState);
        if (transition == null)
            Log.Error($"Failed to find transition between '{sourceState.Name}' and '{destinationState.Name}'");
        return transition;
    }

    public LayerPlayer GetCurrentStateInfo() => _animator.Layers[BaseLayerIndex];

    /// <summary>Seconds until the present round of the clip ends.</summary>
    public float GetCurrentStateTimeLeft()
    {
        var played = GetCurrentStateInfo().Progress;
        // The whole part of the progress counts finished rounds: 2.25 gives 2 - 2.25 + 1 = 0.75,
        // so 1.5 seconds are left of a clip of 2 seconds. On a whole number a full round is left.
        return (MathF.Floor(played) - played + 1) * (GetCurrentState()?.ClipDuration ?? 0);
    }

    public AnimatorState? GetStateByName(string stateName) =>
        _data.CachedLayers[BaseLayerIndex].States.Find(state => state.Name == stateName);

    /// <summary>Gives the state the next of its random clips, if it has any.</summary>
    public void RandomizeAnimation(AnimatorState state)
    {
        if (_randomClips.TryGetValue(state.Name, out var clips))
            _animator.OverrideClip(state.Name, clips.Next(debug: false));
    }

    /// <summary>Ends what ran by the source, and begins another.</summary>
    public CancellationToken RefreshToken(ref CancellationTokenSource? source)
    {
        // Cancelling comes before disposing, since a disposed source can't be cancelled and
        // whoever waits on the old token would not be told.
        source?.Cancel();
        source?.Dispose();
        source = new CancellationTokenSource();
        return source.Token;
    }
}
