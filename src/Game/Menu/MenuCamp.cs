using System.Numerics;
using Movra.Game.View;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>The party at the fire, while the menu is open: those who are being chosen, or who played last.</summary>
public sealed class MenuCamp : Component
{
    const string LastParty = "PartyAtFire";
    const float Width = 1.45f, Height = 1.6f;
    const int WatchedBy = 9;

    /// <summary>Those at the fire's right look the other way.</summary>
    static readonly (float X, float Z, int Facing)[] Places = [(-3.22f, -3.2f, 1), (-2.52f, -1.5f, 1), (-0.6f, -1.4f, -1), (0.75f, -3.2f, -1)];
    static readonly string[] FirstParty = ["Ranger", "Cleric", "Warrior", "Wizard"];

    [Inject(Optional = true)] readonly EyesInTheDark? _eyes = null;
    readonly SceneObject?[] _figures = new SceneObject?[Places.Length];

    /// <summary>Who sits at each place.</summary>
    public IReadOnlyList<string> Party { get; private set; } = [];

    protected override void OnEnabled()
    {
        BehindTheMenu.IsOpen = true;
        _eyes?.Count = WatchedBy;
    }

    protected override void OnDisabled() => BehindTheMenu.IsOpen = false;

    /// <summary>The camp as it lies behind a menu's windows, for menus that bring none along.</summary>
    public static void BuildSurroundings()
    {
        NightCamp.Build();
        Build();
        Scenes.FindAll<BoardViews>(inactive: true)[0].Show(BoardView.MenuSecondary);
    }

    public static MenuCamp Build()
    {
        Scenes.FindAll<CampPlaceTransformsProvider>(inactive: true).FirstOrDefault()?.SetDiceSpacesVissibility(false);
        var camp = new SceneObject("Party at the fire").Add<MenuCamp>();
        camp.Seat(SaveDataHandler_core.GetString(LastParty).Split(' '));
        return camp;
    }

    /// <summary>Lets the party that plays now sit here when the menu opens again.</summary>
    public static void Remember(IEnumerable<Adventurer> party)
    {
        var looks = new AdventurersVisualDataSet();
        SaveDataHandler_core.SetString(LastParty, string.Join(' ', party.Select(member => looks.GetAdventurerVisualData(member.Id).Name)));
    }

    /// <summary>Others keep the places company that are still free. Who stays doesn't move.</summary>
    public void Seat(IEnumerable<string> chosen)
    {
        var everybody = GameData.Regular.AdventurerDataSet.Set.Select(data => data.Name);
        var guests = chosen.Intersect(everybody).Concat(Party).Concat(FirstParty).Distinct().Take(Places.Length).ToList();
        var newcomers = new Queue<string>(guests.Except(Party));
        Party = [.. Places.Select((_, i) => i < Party.Count && guests.Contains(Party[i]) ? Party[i] : newcomers.Dequeue())];
        for (var i = 0; i < Places.Length; i++)
            if (_figures[i]?.Name != PictureOf(Party[i]))
                SeatAt(i);
    }

    void SeatAt(int place)
    {
        _figures[place]?.Destroy();
        var (x, z, facing) = Places[place];
        var figure = _figures[place] =
            NightCamp.Glowing(NightCamp.Stand(PictureOf(Party[place]), Width, Height, new Vector3(x, -0.04f, z), Owner, order: 1));
        figure.Transform.LocalScale = new Vector3(facing, 1, 1);
        var renderer = figure.Get<MeshRenderer>()!;
        (renderer.Material.Cull, renderer.IsStill) = (Cull.None, false);
        figure.Add<CastsShadow>(shadow => (shadow.Width, shadow.Top) = (0.7f, 1.1f));
        figure.Add<Breathing>();
    }

    static string PictureOf(string adventurer) => $"Board/Seated{adventurer}";
}
