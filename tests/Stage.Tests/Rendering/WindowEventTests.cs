using SDL;
using static SDL.SDL3;

namespace Stage.Tests;

public sealed class WindowEventTests
{
    private readonly WindowEventReader _reader = new();

    [Theory]
    [InlineData(960, 540, 480, 270, 960, 540)]
    [InlineData(960, 540, 0, 540, 0, 0)]
    [InlineData(1160, 540, 100, 0, 0, 1080)]
    [InlineData(960, 740, 960, 0, 1920, 1280)]
    public void Positions_are_in_the_picture_without_bars(float width, float height, float x, float y, float pictureX, float pictureY)
    {
        var pressed = new SDL_Event
        {
            button = { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = SDL_BUTTON_LEFT, down = true, x = x, y = y },
        };

        var read = _reader.Read(pressed, width, height)!.Value.Pointer;

        Assert.Equal((PointerInputKind.Down, 0), (read.Kind, read.Source));
        Assert.Equal(new Vector2(pictureX, pictureY), read.Position);
    }

    [Theory]
    [InlineData(SDL_Keycode.SDLK_V, SDL_Keymod.SDL_KMOD_LCTRL, KeyInputKind.Paste)]
    [InlineData(SDL_Keycode.SDLK_V, SDL_Keymod.SDL_KMOD_RGUI, KeyInputKind.Paste)]
    [InlineData(SDL_Keycode.SDLK_V, SDL_Keymod.SDL_KMOD_LCTRL | SDL_Keymod.SDL_KMOD_RALT, null)]
    [InlineData(SDL_Keycode.SDLK_V, SDL_Keymod.SDL_KMOD_NONE, null)]
    [InlineData(SDL_Keycode.SDLK_TAB, SDL_Keymod.SDL_KMOD_RSHIFT, KeyInputKind.BackTab)]
    [InlineData(SDL_Keycode.SDLK_BACKSPACE, SDL_Keymod.SDL_KMOD_NUM, KeyInputKind.Backspace, true)]
    [InlineData(SDL_Keycode.SDLK_RETURN, SDL_Keymod.SDL_KMOD_NONE, null, true)]
    public void Keys_edit_and_those_that_make_letters_say_nothing(
        SDL_Keycode key, SDL_Keymod held, KeyInputKind? told, bool repeats = false)
    {
        var pressed = new SDL_Event { key = { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = key, mod = held, repeat = repeats } };

        Assert.Equal(told, _reader.Read(pressed, 960, 540)?.Key.Kind);
    }

    [Theory]
    [InlineData(SDL_Keycode.SDLK_ESCAPE, WindowEventKind.Pointer, PointerInputKind.Back)]
    [InlineData(SDL_Keycode.SDLK_F11, WindowEventKind.FullScreenKey)]
    public void Some_keys_are_for_the_whole_app_and_count_once(SDL_Keycode key, object told, PointerInputKind pointer = default)
    {
        var pressed = new SDL_Event { key = { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = key } };
        var read = _reader.Read(pressed, 960, 540)!.Value;
        Assert.Equal((told, pointer), (read.Kind, read.Pointer.Kind));

        pressed.key.repeat = true;
        Assert.Null(_reader.Read(pressed, 960, 540));
    }

    [Theory]
    [InlineData(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED, WindowEventKind.Minimised)]
    [InlineData(SDL_EventType.SDL_EVENT_WINDOW_RESTORED, WindowEventKind.Restored)]
    [InlineData(SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED, WindowEventKind.Restored)]
    public void A_minimised_window_comes_back_in_its_old_size_or_maximised(SDL_EventType type, object told) =>
        Assert.Equal(told, _reader.Read(new SDL_Event { window = { type = type } }, 960, 540)?.Kind);

    [Theory]
    [InlineData(SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED, false, WindowEventKind.SoundDevicesChanged)]
    [InlineData(SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED, false, WindowEventKind.SoundDevicesChanged)]
    [InlineData(SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED, true, null)]
    public void Loudspeakers_come_and_go_and_microphones_say_nothing(SDL_EventType type, bool recording, object? told) =>
        Assert.Equal(told, _reader.Read(new SDL_Event { adevice = { type = type, recording = recording } }, 960, 540)?.Kind);

    // A button's number with "+" is its press and with "-" its release; "away" takes the focus.
    [Theory]
    [InlineData("3+ 3- 2+ 2- 5+ 5-", "Down Up Down Up Down Up")]
    [InlineData("1+ 3+ 1- 3-", "Down . . Up")]
    [InlineData("1+ 3+ 3- 3+ 3- 1-", "Down . . . . Up")]
    [InlineData("3+ away 1+ 1-", "Down . Down Up")]
    [InlineData("1- 3+ 1- 3-", ". Down . Up")]
    public void All_mouse_buttons_are_one_finger(string buttons, string told)
    {
        var read = buttons.Split(' ').Select(step => _reader.Read(EventOf(step), 960, 540));

        Assert.Equal(told, string.Join(' ', read.Select(e => e is { Kind: WindowEventKind.Pointer } ? $"{e.Value.Pointer.Kind}" : ".")));

        static SDL_Event EventOf(string step)
        {
            if (step == "away")
                return new SDL_Event { window = { type = SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST } };
            var down = step[1] == '+';
            var type = down ? SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN : SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP;
            return new SDL_Event { button = { type = type, button = byte.Parse(step[..1]), down = down } };
        }
    }

    [Fact]
    public void Fingers_keep_the_lowest_number_that_was_free()
    {
        Assert.Equal(1, Touch(SDL_EventType.SDL_EVENT_FINGER_DOWN, 8001));
        Assert.Equal(2, Touch(SDL_EventType.SDL_EVENT_FINGER_DOWN, 8002));
        Assert.Equal(1, Touch(SDL_EventType.SDL_EVENT_FINGER_UP, 8001));
        Assert.Equal(1, Touch(SDL_EventType.SDL_EVENT_FINGER_DOWN, 8003));
        Assert.Equal(2, Touch(SDL_EventType.SDL_EVENT_FINGER_MOTION, 8002));
        Assert.Equal(2, Touch(SDL_EventType.SDL_EVENT_FINGER_CANCELED, 8002));
        Assert.Null(Touch(SDL_EventType.SDL_EVENT_FINGER_MOTION, 8002));
    }

    [Fact]
    public void Touches_and_mouse_events_that_imitate_each_other_are_dropped()
    {
        Assert.Null(Touch(SDL_EventType.SDL_EVENT_FINGER_DOWN, 1, SDL_MOUSE_TOUCHID));
        Assert.Equal(1, Touch(SDL_EventType.SDL_EVENT_FINGER_DOWN, 1, SDL_PEN_TOUCHID));
        foreach (var mouse in (SDL_MouseID[])[SDL_TOUCH_MOUSEID, SDL_PEN_MOUSEID])
        {
            var moved = new SDL_Event { motion = { type = SDL_EventType.SDL_EVENT_MOUSE_MOTION, which = mouse } };
            var pressed = new SDL_Event { button = { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, which = mouse, down = true } };
            Assert.Null(_reader.Read(moved, 960, 540));
            Assert.Null(_reader.Read(pressed, 960, 540));
        }
    }

    private int? Touch(SDL_EventType type, ulong finger, SDL_TouchID device = (SDL_TouchID)7ul)
    {
        var touch = new SDL_Event { tfinger = { type = type, touchID = device, fingerID = (SDL_FingerID)finger } };
        return _reader.Read(touch, 960, 540)?.Pointer.Source;
    }
}
