using SDL;
using static SDL.SDL3;

namespace Stage;

/// <summary>Turns the window system's events into ours.</summary>
internal sealed class WindowEventReader
{
    private const int MaxFingers = 10;

    // The system's finger numbers are large and arbitrary; ours are the lowest free ones. No real device has the number 0.
    private readonly (ulong Device, ulong Finger)[] _fingers = new (ulong, ulong)[MaxFingers + 1];
    private readonly HashSet<byte> _heldButtons = [];

    /// <summary>Null when the event says nothing to us.</summary>
    public WindowEvent? Read(in SDL_Event e, float windowWidth, float windowHeight)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                // Fingers and buttons that are let go elsewhere are never reported.
                Array.Clear(_fingers);
                _heldButtons.Clear();
                return new(WindowEventKind.FocusLost);
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: return new(WindowEventKind.FocusGained);
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: return new(WindowEventKind.Minimised);
            // What is maximised is minimized no more.
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED: return new(WindowEventKind.Restored);
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !e.key.repeat && e.key.key == SDL_Keycode.SDLK_F11:
                return new(WindowEventKind.FullScreenKey);
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !e.key.repeat && e.key.key == SDL_Keycode.SDLK_F9:
                return new(WindowEventKind.DeveloperKey);
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED or SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED when !e.adevice.recording:
                return new(WindowEventKind.SoundDevicesChanged);
            case SDL_EventType.SDL_EVENT_QUIT: return new(WindowEventKind.Close);
        }
        if (ReadKey(e) is { } key)
            return new(WindowEventKind.Key, Key: key);
        return ReadPointer(e, new Letterbox(windowWidth, windowHeight)) is { } pointer ? new(WindowEventKind.Pointer, pointer) : null;
    }

    private static KeyInput? ReadKey(in SDL_Event e) => e.Type switch
    {
        SDL_EventType.SDL_EVENT_TEXT_INPUT => new(KeyInputKind.Text, e.text.GetText() ?? ""),
        SDL_EventType.SDL_EVENT_TEXT_EDITING => new(KeyInputKind.Composition, e.edit.GetText() ?? ""),
        SDL_EventType.SDL_EVENT_KEY_DOWN => ReadKey(e.key),
        _ => null,
    };

    private static KeyInput? ReadKey(in SDL_KeyboardEvent e)
    {
        var shift = (e.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0;
        // Control with Alt makes letters on many keyboards.
        var command = (e.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0 && (e.mod & SDL_Keymod.SDL_KMOD_ALT) == 0;
        KeyInputKind? kind = e.key switch
        {
            SDL_Keycode.SDLK_LEFT => KeyInputKind.Left,
            SDL_Keycode.SDLK_RIGHT => KeyInputKind.Right,
            SDL_Keycode.SDLK_HOME => KeyInputKind.Home,
            SDL_Keycode.SDLK_END => KeyInputKind.End,
            SDL_Keycode.SDLK_BACKSPACE => KeyInputKind.Backspace,
            SDL_Keycode.SDLK_DELETE => KeyInputKind.Delete,
            SDL_Keycode.SDLK_TAB => shift ? KeyInputKind.BackTab : KeyInputKind.Tab,
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER when !e.repeat => KeyInputKind.Enter,
            SDL_Keycode.SDLK_A when command => KeyInputKind.SelectAll,
            SDL_Keycode.SDLK_C when command => KeyInputKind.Copy,
            SDL_Keycode.SDLK_X when command => KeyInputKind.Cut,
            SDL_Keycode.SDLK_V when command => KeyInputKind.Paste,
            _ => null,
        };
        return kind is { } known ? new KeyInput(known, Selects: shift) : null;
    }

    private PointerInput? ReadPointer(in SDL_Event e, Letterbox letterbox) => e.Type switch
    {
        // The system also makes mouse events from touches and touches from mouse events, and both from a pen; each finger must come once.
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP
            when IsRealMouse(e.button.which) => ReadButton(e.button, letterbox),
        SDL_EventType.SDL_EVENT_MOUSE_MOTION when IsRealMouse(e.motion.which) =>
            new(PointerInputKind.Move, 0, letterbox.ToPicture(e.motion.x, e.motion.y)),
        SDL_EventType.SDL_EVENT_MOUSE_WHEEL =>
            new(PointerInputKind.Wheel, 0, letterbox.ToPicture(e.wheel.mouse_x, e.wheel.mouse_y), Wheel: new(e.wheel.x, e.wheel.y)),
        SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION
            or SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED
            when e.tfinger.touchID != SDL_MOUSE_TOUCHID => ReadFinger(e.tfinger, letterbox),
        SDL_EventType.SDL_EVENT_KEY_DOWN when !e.key.repeat && e.key.key is SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK =>
            new(PointerInputKind.Back, 0, default),
        _ => null,
    };

    /// <summary>A pen is a finger: as a mouse it would press with the button at its side too, in the air.</summary>
    private static bool IsRealMouse(SDL_MouseID mouse) => mouse != SDL_TOUCH_MOUSEID && mouse != SDL_PEN_MOUSEID;

    /// <summary>All buttons are one finger: it comes down with the first of them, and lifts with the last.</summary>
    private PointerInput? ReadButton(in SDL_MouseButtonEvent e, Letterbox letterbox)
    {
        var wasHeld = _heldButtons.Count > 0;
        if (e.down)
            _heldButtons.Add(e.button);
        else
            _heldButtons.Remove(e.button);
        if (wasHeld == _heldButtons.Count > 0)
            return null;
        return new PointerInput(wasHeld ? PointerInputKind.Up : PointerInputKind.Down, PointerInput.Mouse, letterbox.ToPicture(e.x, e.y));
    }

    private PointerInput? ReadFinger(in SDL_TouchFingerEvent e, Letterbox letterbox)
    {
        var finger = ((ulong)e.touchID, (ulong)e.fingerID);
        var number = Array.IndexOf(_fingers, finger, 1);
        if (number < 0 && e.type == SDL_EventType.SDL_EVENT_FINGER_DOWN)
            number = Array.IndexOf(_fingers, default, 1);
        if (number < 0)
            return null;

        var kind = e.type switch
        {
            SDL_EventType.SDL_EVENT_FINGER_DOWN => PointerInputKind.Down,
            SDL_EventType.SDL_EVENT_FINGER_MOTION => PointerInputKind.Move,
            SDL_EventType.SDL_EVENT_FINGER_UP => PointerInputKind.Up,
            _ => PointerInputKind.Cancel,
        };
        _fingers[number] = kind is PointerInputKind.Down or PointerInputKind.Move ? finger : default;
        return new PointerInput(kind, number, letterbox.ShareToPicture(e.x, e.y));
    }
}
