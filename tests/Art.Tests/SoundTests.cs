using System.Buffers.Binary;
using Movra.Art.Sound;
using Movra.Platform;

namespace Movra.Tests;

public class SoundTests
{
    [Theory]
    [InlineData("SOUND_CARD_TURN", .8)]
    [InlineData("SOUND_CLICK", .2)]
    [InlineData("SOUND_INACTIVE_CLICK", .3)]
    [InlineData("SOUND_POPUP_HIDE", .4)]
    [InlineData("SOUND_POPUP_CLOSE", .4)]
    [InlineData("SOUND_POPUP_SHOW", .4)]
    [InlineData("SOUND_WINDOW_SHOW", .5)]
    [InlineData("SOUND_WINDOW_HIDE", .5)]
    [InlineData("SOUND_WINDOW_REPLACE", .5)]
    [InlineData("SOUND_ON_ENTER_IN_GAMEPAD", .2)]
    [InlineData("SOUND_CLICK_HARD", .3)]
    [InlineData("SOUND_DICE_SHAKE_SINGLE", .7)]
    [InlineData("SOUND_DICE_ROLL_SINGLE", 1.6)]
    [InlineData("SOUND_DICE_SHAKE_MULTI", .7)]
    [InlineData("SOUND_DICE_ROLL_MULTI", 2.2)]
    [InlineData("SOUND_FIREWOOD_INCREASE", 2)]
    [InlineData("SOUND_FIREWOOD_DECREASE", 2)]
    [InlineData("SOUND_ABILITY_ACTIVATION", 2)]
    [InlineData("SOUND_HEAL", 2)]
    [InlineData("SOUND_CAMP_ACTION", 1.5)]
    [InlineData("SOUND_CAMP_SPECIAL_ACTION", 2.5)]
    [InlineData("SOUND_RUNES_ACTIVATION", 4)]
    [InlineData("SOUND_DEAL_DAMAGE", 1)]
    [InlineData("SOUND_CARD_EXHAUST", 1.5)]
    [InlineData("SOUND_REVEAL_DURODADODI", 6)]
    [InlineData("SOUND_BOSS_FALLS", 6)]
    [InlineData("SOUND_POWER_WAKES", 1.5)]
    [InlineData("SOUND_DICE_TAKE", .5)]
    [InlineData("SOUND_GAME_LOST", 12)]
    [InlineData("SOUND_GAME_WON", 14)]
    [InlineData("SOUND_FIGHT_WON", 6)]
    [InlineData("SOUND_HORDE_APPEAR", 5)]
    [InlineData("SOUND_RECIEVE_DAMAGE", 1.5)]
    [InlineData("SOUND_REVEAL_LOCATION", 4)]
    [InlineData("SOUND_POSITIVE_EFFECT", 2)]
    [InlineData("SOUND_NEGATIVE_EFFECT", 2)]
    [InlineData("SOUND_KILL", 1.5)]
    [InlineData("SOUND_KILL_1", 1.5)]
    public void Each_effect_is_short_clean_and_neither_faint_nor_loud(string name, double longest)
    {
        Assert.Contains(SoundRecipes.All, recipe => recipe.File == $"sound/effects/{name}.wav");
        foreach (var sound in SoundRecipes.TakesOf(name))
        {
            Assert.InRange(sound.Seconds, .03, longest);
            Assert.InRange(Loudness.Peak(sound), -34, -18);
            AssertClean(sound);
        }
    }

    [Theory]
    [InlineData("menu-road")]
    [InlineData("menu-letters")]
    [InlineData("camp-embers")]
    [InlineData("camp-lullaby")]
    [InlineData("camp-song")]
    [InlineData("watch-eyes")]
    [InlineData("watch-steps")]
    [InlineData("watch-hunt")]
    [InlineData("watch-rounds")]
    public void Music_lasts_about_two_minutes_keeps_its_level_and_fades_to_silence(string name)
    {
        var music = ReadMusic(name);
        Assert.InRange(music.Seconds, 90, 150);
        Assert.InRange(Loudness.Average(music), -27, -22);
        Assert.True(Loudness.Peak(music) < Loudness.Average(music) + 9);
        Assert.True(Loudness.Peak(music.Part(music.Length - SoundWave.Rate, SoundWave.Rate)) < -55);
        AssertClean(music);
    }

    [Theory]
    [InlineData("loop-fire")]
    [InlineData("loop-night")]
    public void A_loop_has_no_seam(string name)
    {
        var loop = ReadMusic(name);
        foreach (var side in loop.Sides)
        {
            double usual = Math.Sqrt(side.Zip(side.Skip(1), (one, next) => Math.Pow(next - one, 2)).Average());
            Assert.InRange(Math.Abs(side[0] - side[^1]), 0, 5 * usual);
        }
        AssertLeavesRoom(loop);
    }

    [Fact]
    public void Loudness_follows_the_standard()
    {
        Assert.Equal(-23, Loudness.Average(Tone(997, -23)), .1);
        Assert.True(Loudness.Average(Tone(60, -23)) < -24);
    }

    [Fact]
    public void Instruments_are_in_tune()
    {
        foreach (Instrument instrument in (Instrument[])[new PluckedString(), new BowedStrings(), new BoneFlute(), new WoodBars()])
        {
            var wave = instrument.Note(220, .9, .6, new Chance(1));
            double Strength(double cents)
            {
                double angle = 2 * Math.PI * 220 * Math.Pow(2, cents / 1200) / SoundWave.Rate, sin = 0, cos = 0;
                for (int i = 0; i < wave.Length; i++)
                {
                    sin += wave[i] * Math.Sin(angle * i);
                    cos += wave[i] * Math.Cos(angle * i);
                }
                return sin * sin + cos * cos;
            }
            Assert.InRange(Enumerable.Range(-60, 121).MaxBy(cents => Strength(cents)), -12, 12);
        }
    }

    [Theory]
    [InlineData("D4 A4")]
    [InlineData("D4 A4:2 G4")]
    [InlineData("H4:3")]
    public void A_bar_that_is_not_full_or_a_wrong_note_is_found_at_once(string part) =>
        Assert.Throws<FormatException>(() => new Piece(4, 3, 60).Part(Player.Lyre, 1, part).Perform(1));

    [Fact]
    public void Packed_music_sounds_like_the_original()
    {
        var sound = SoundRecipes.Effects.Single(effect => effect.Name == "SOUND_REVEAL_LOCATION").Sound();
        using var file = new MemoryStream();
        QoaFile.Write(sound, file);
        var heard = Unpack(file.ToArray());

        Assert.Equal(sound.Length, heard.Length);
        double missed = sound.Left.Zip(heard.Left, (was, now) => Math.Pow(was - now, 2)).Sum();
        Assert.True(missed < sound.Left.Sum(value => value * value) / 10_000);
    }

    static void AssertClean(StereoWave sound)
    {
        AssertLeavesRoom(sound);
        foreach (var side in sound.Sides)
        {
            Assert.Equal(0, side[0], .0001);
            Assert.Equal(0, side[^1], .0001);
            Assert.Equal(0, side.Average(), .0005);
        }
    }

    /// <summary>Several sounds play at once, and together they must not be cut off.</summary>
    static void AssertLeavesRoom(StereoWave sound) => Assert.InRange(sound.Sides.Max(side => side.Max(Math.Abs)), .01, .6);

    static StereoWave Tone(double pitch, double decibels)
    {
        var tone = new StereoWave(SoundWave.Rate * 2);
        foreach (var side in tone.Sides)
            for (int i = 0; i < side.Length; i++)
                side[i] = (float)(Math.Pow(10, decibels / 20) * Math.Sin(2 * Math.PI * pitch * i / SoundWave.Rate + .7));
        return tone;
    }

    /// <summary>As the build has recorded it for the game: that takes too long to do again.</summary>
    static StereoWave ReadMusic(string name) => Unpack(File.ReadAllBytes(Path.Combine(Assets.Folder, $"sound/music/{name}.qoa")));

    /// <summary>Reads the packed format the way its definition tells players to.</summary>
    static StereoWave Unpack(ReadOnlySpan<byte> file)
    {
        double[] steps = [.75, -.75, 2.5, -2.5, 4.5, -4.5, 7, -7];
        var sound = new StereoWave(BinaryPrimitives.ReadInt32BigEndian(file[4..]));
        file = file[8..];
        for (int start = 0; start < sound.Length; start += 5120)
        {
            int samples = BinaryPrimitives.ReadInt16BigEndian(file[4..]);
            file = file[8..];
            var memory = new int[2, 8];
            for (int i = 0; i < 16; i++, file = file[2..]) memory[i / 8, i % 8] = BinaryPrimitives.ReadInt16BigEndian(file);
            for (int from = 0; from < samples; from += 20)
                for (int side = 0; side < 2; side++, file = file[8..])
                {
                    ulong slice = BinaryPrimitives.ReadUInt64BigEndian(file);
                    double scale = Math.Round(Math.Pow((slice >> 60) + 1, 2.75));
                    for (int i = 0; i < Math.Min(20, samples - from); i++)
                    {
                        int guess = 0;
                        for (int n = 0; n < 4; n++) guess += memory[side, n] * memory[side, n + 4];
                        int miss = (int)Math.Round(steps[slice >> 57 - 3 * i & 7] * scale, MidpointRounding.AwayFromZero);
                        int value = Math.Clamp((guess >> 13) + miss, short.MinValue, short.MaxValue);
                        for (int n = 0; n < 4; n++) memory[side, n + 4] += memory[side, n] < 0 ? -(miss >> 4) : miss >> 4;
                        for (int n = 0; n < 4; n++) memory[side, n] = n < 3 ? memory[side, n + 1] : value;
                        sound.Sides[side][start + from + i] = value / 32767f;
                    }
                }
        }
        return sound;
    }
}
