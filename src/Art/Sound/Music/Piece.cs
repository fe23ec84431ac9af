namespace Movra.Art.Sound;

/// <summary>Music as it is written. Parts are texts: see <see cref="Part"/>.</summary>
/// <param name="breath">How far the players linger at the ends of each four bars, in beats.</param>
public sealed class Piece(int bars, int beatsInBar, double beatsInMinute, double breath = .1)
{
    const double Before = .6, After = 5.5, Unsteadiness = .008, ChordSpread = .022;

    readonly List<ScoreNote> _notes = [];

    /// <summary>Adds what one player plays from a bar on, such as "D4 A4:2 | G4:1.5 - D3+A3".</summary>
    /// <remarks>":2" is a length in beats, "-" a pause, "+" joins the notes of a chord. Bars must be full. The first bar is 1.</remarks>
    public Piece Part(Player player, int bar, string text, double force = .5, double? endForce = null)
    {
        var phrase = text.Split('|');
        for (var number = 0; number < phrase.Length; number++)
        {
            double begin = (bar - 1 + number) * beatsInBar, beat = begin;
            foreach (var word in phrase[number].Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                var (chord, length) = word.Split(':') is [var name, var beats] ? (name, double.Parse(beats)) : (word, 1);
                var now = force + ((endForce ?? force) - force) * (number + (beat - begin) / beatsInBar) / phrase.Length;
                if (chord != "-")
                    _notes.AddRange(chord.Split('+').Select(pitch => new ScoreNote(player, pitch, beat, length, now)));
                beat += length;
            }
            if (Math.Abs(beat - begin - beatsInBar) > .001 || bar + number > bars)
                throw new FormatException($"Bar {bar + number} has {beat - begin} beats, or stands after the end: {phrase[number]}");
        }
        return this;
    }

    /// <summary>Repeats a pattern for each chord: "1 2 3 2" plays its first note, its second and so on.</summary>
    public Piece Broken(Player player, int bar, string pattern, double length, double force, params string[] chords)
    {
        foreach (var chord in chords)
        {
            var tones = chord.Split(' ');
            var bars = pattern.Split(' ').Select(word => word == "-" ? $"-:{length}" : $"{tones[int.Parse(word) - 1]}:{length}");
            Part(player, bar++, string.Join(' ', bars), force);
        }
        return this;
    }

    public StereoWave Perform(int seed)
    {
        var stage = new Stage(Before + TimeOf(bars * beatsInBar) + After, Reverb.Valley);
        PlayOn(stage, new Chance(seed));
        return stage.Listen();
    }

    /// <summary>Plays the piece where other things may sound as well.</summary>
    public void PlayOn(Stage stage, Chance chance)
    {
        foreach (var chord in _notes.GroupBy(note => (note.Player, note.Beat)))
        {
            double late = Unsteadiness * chance.Next(), share = Math.Pow(chord.Count(), -.35);
            foreach (var note in chord)
            {
                double start = TimeOf(note.Beat), seconds = TimeOf(note.Beat + note.Length) - start + note.Player.Ring;
                var accent = note.Beat % beatsInBar == 0 ? 1.08 : .96;
                var pitch = Pitch.Of(note.Pitch) * Math.Pow(2, note.Player.Octaves);
                var wave = note.Player.Instrument.Note(pitch, seconds, note.Force * accent * chance.Between(.94, 1.06), chance);
                stage.Put(wave, Before + start + late, note.Player.Gain * share, note.Player.Side, note.Player.Distance);
                late += ChordSpread * chance.Between(.7, 1.2);
            }
        }
    }

    /// <summary>The time of a beat that is counted from the beginning of the piece.</summary>
    double TimeOf(double beat)
    {
        double phrase = 4 * beatsInBar;
        return 60 / beatsInMinute * (beat + breath * Math.Sin(2 * Math.PI * beat / phrase));
    }

    readonly record struct ScoreNote(Player Player, string Pitch, double Beat, double Length, double Force);
}
