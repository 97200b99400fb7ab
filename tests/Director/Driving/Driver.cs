using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Stage;

namespace Director;

/// <summary>Plays fingers, mouse and back key on this thread's host, and runs its frames. Finger 0 is the mouse.</summary>
public partial class Driver
{
    private const float DragSeconds = 10 * HostClock.SteadyFrame;

    /// <summary>Of a slow computer, whose frames cover as many of the steady ones. The player's hands go on all the same.</summary>
    private static readonly int _pace =
        (int)MathF.Round(60 / float.Parse(Environment.GetEnvironmentVariable("SLOW") ?? "60", CultureInfo.InvariantCulture));

    private readonly Dictionary<int, Vector2> _fingers = [];
    private readonly HashSet<int> _held = [];
    private int _moments;

    private int FreeFinger => Enumerable.Range(0, _held.Count + 1).First(finger => !_held.Contains(finger));

    public void Frame() => RunFrame();

    public void Play(float seconds)
    {
        for (double left = seconds; left > HostClock.SteadyFrame / 2;)
            left -= RunFrame();
    }

    /// <exception cref="TimeoutException">It did not hold within these seconds of play.</exception>
    public void PlayUntil(Func<bool> condition, float seconds = 15, [CallerArgumentExpression(nameof(condition))] string awaited = "")
    {
        if (!TryPlayUntil(condition, seconds))
            throw new TimeoutException($"Waited {seconds} s in \"{Scenes.Active.Name}\" for {awaited}");
    }

    /// <summary>False when it did not hold within these seconds of play.</summary>
    public bool TryPlayUntil(Func<bool> condition, float seconds)
    {
        for (double left = seconds; !condition(); left -= RunFrame())
            if (left <= 0)
                return false;
        return true;
    }

    public void Tap(Place place, int finger = 0)
    {
        Press(place, finger);
        Release(finger);
    }

    /// <summary>Taps one place after the other, as fast hands do.</summary>
    public void Drum(float seconds, float tapsPerSecond, params ReadOnlySpan<Place> places)
    {
        var taps = (int)MathF.Round(seconds * tapsPerSecond);
        for (var i = 0; i < taps; i++)
        {
            Tap(places[i % places.Length]);
            Play(1 / tapsPerSecond - 2 * HostClock.SteadyFrame);
        }
    }

    public void Drag(Place from, Place to, int finger = 0, float seconds = DragSeconds)
    {
        Carry(from, to, finger, seconds);
        Release(finger);
    }

    /// <summary>A drag that leaves the finger down.</summary>
    public void Carry(Place from, Place to, int finger = 0, float seconds = DragSeconds)
    {
        Press(from, finger);
        Move(to, finger, seconds);
    }

    public void Press(Place place, int finger = 0) => Send(PointerInputKind.Down, place.OnScreen(), finger);

    /// <summary>Down or, for the mouse, also with no button held. It follows a thing that moves.</summary>
    public void Move(Place to, int finger = 0, float seconds = 0.2f)
    {
        var from = _fingers.GetValueOrDefault(finger);
        var frames = Math.Max(1, (int)MathF.Round(seconds / HostClock.SteadyFrame));
        for (var i = 1; i <= frames; i++)
            Send(PointerInputKind.Move, Calc.Lerp(from, to.OnScreen(), i / (float)frames), finger);
    }

    public void Release(int finger = 0) => Send(PointerInputKind.Up, _fingers.GetValueOrDefault(finger), finger);

    /// <summary>Ends a touch as the system does when it takes the finger for itself: nothing is tapped by it.</summary>
    public void Cancel(int finger = 0) => Send(PointerInputKind.Cancel, _fingers.GetValueOrDefault(finger), finger);

    /// <summary>Lifts all fingers within one frame.</summary>
    public void ReleaseAll()
    {
        foreach (var finger in _held.Order().ToArray())
            Enqueue(new PointerInput(PointerInputKind.Up, finger, _fingers[finger]));
        Frame();
    }

    /// <summary>Turns the mouse wheel over a place; up is positive.</summary>
    public void Wheel(Place over, float notches, float toTheRight = 0)
    {
        var at = over.OnScreen();
        Send(PointerInputKind.Move, at);
        Enqueue(new PointerInput(PointerInputKind.Wheel, 0, at, Wheel: (toTheRight, notches)));
        Frame();
    }

    public void Back() => Send(PointerInputKind.Back, _fingers.GetValueOrDefault(0));

    /// <summary>Into the field that has the focus. Other keys stand in braces, as in "Ann{Tab}secret{Enter}".</summary>
    public void Type(string keys)
    {
        foreach (Match key in Regex.Matches(keys, @"\{(\w+)\}|.[^{]*"))
        {
            var name = key.Groups[1].Value;
            if (name == "")
                Host.Current.Keyboard.Enqueue(new KeyInput(KeyInputKind.Text, key.Value));
            else if (Enum.TryParse<KeyInputKind>(name, ignoreCase: true, out var kind))
                Host.Current.Keyboard.Enqueue(new KeyInput(kind));
            else
                throw new FormatException($"there is no key \"{name}\", only: {string.Join(", ", Enum.GetNames<KeyInputKind>())}");
            Frame();
        }
    }

    /// <summary>
    /// Plays this many inputs of several small children at once, who spare the corner button, then lifts all fingers. Whatever the
    /// game made of it, it should have logged no error and go on as ever.
    /// </summary>
    /// <param name="until">Ends it early.</param>
    public void Storm(int inputs, int seed = 1, Func<bool>? until = null)
    {
        BeginStorm(inputs, seed, until);
        ReleaseAll();
        Play(0.2f);
    }

    /// <summary>A <see cref="Storm"/> that leaves its fingers down.</summary>
    public void BeginStorm(int inputs, int seed = 1, Func<bool>? until = null)
    {
        var storm = new Storm(Enqueue, seed);
        for (var i = 0; i < inputs && until?.Invoke() != true; i++)
        {
            storm.Next();
            // Some come within the same frame.
            if (i % 3 != 0)
                Frame();
        }
    }

    /// <summary>One input, and the frame that answers it.</summary>
    public void Send(PointerInputKind kind, Vector2 at, int finger = 0)
    {
        Enqueue(new PointerInput(kind, finger, at));
        Frame();
    }

    /// <summary>As if it came from the window. All that is enqueued is answered together, in the next frame.</summary>
    public void Enqueue(PointerInput input)
    {
        _fingers[input.Source] = input.Position;
        if (input.Kind == PointerInputKind.Down)
            _held.Add(input.Source);
        else if (input.Kind is PointerInputKind.Up or PointerInputKind.Cancel)
            _held.Remove(input.Source);
        Host.Current.Pointers.Enqueue(input);
    }

    /// <returns>The seconds that it covered.</returns>
    protected virtual float RunFrame()
    {
        if (++_moments % _pace == 0)
            Host.Current.Frame(_pace * HostClock.SteadyFrame);
        return HostClock.SteadyFrame;
    }
}
