/*
 * Moves a row of elements so that the current one comes to rest in the middle. Dragging and the
 * glide after it make the nearest element the current one; once the glide is slow enough, the row
 * snaps to it. Keys, wheel, arrows and SwitchPickerToElement work the other way round: they set
 * the current element first, and OnUpdate then brings the row there. Both ways meet in
 * setNewCurrentElement, which tells listeners and the page indicator. Elements are addressed by
 * their index in one list, so adding, removing or sorting has to be followed by arranging their
 * positions.
 */
using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>
/// A new picker starts as Snaped, the first value. That fits a row at zero, where the first element
/// is already in the middle.
/// </summary>
public enum PickerState { Snaped, Snapping, Dragging, InertiaDragging }

/// <summary>Things in a row of which one stands in the middle. Swipes, keys and the wheel bring another one there.</summary>
/// <remarks>It lies on the same object as its scroll view, which moves the row while it is dragged.</remarks>
public class HorizontalPicker : Component, IDrag, IEndDrag
{
    /// <summary>
    /// WheelStep is the wheel movement that must be exceeded to count. FarEnough is the share of
    /// the way between two elements below which the next one is near enough for a slowing glide to
    /// reach it.
    /// </summary>
    const float WheelStep = 0.1f, FarEnough = 0.8f;

    public delegate void CurrentElementChangedHandler(int elementId);

    protected readonly List<RectTransform> elements = [];
    int currentElementId;

    public event CurrentElementChangedHandler? OnCurrentElementChanged;

    public ScrollView scrollRect { get; set; } = null!;

    /// <summary>The row; its place says what stands in the middle.</summary>
    public RectTransform elementsContainer { get; set; } = null!;
    public float spacing { get; set; }
    public PageIndicator? pageIndicator { get; set; }
    public bool allowMouseWheelScrolling { get; set; } = true;
    public float SnappingSpeedFactor { get; set; } = 5;
    public float OutOfBorderSnappingSpeedFactor { get; set; } = 10;

    /// <summary>Below this speed the row stops gliding, in units a second.</summary>
    public float MinInertiaSpeedToDrag { get; set; } = 800;

    /// <summary>Above this speed it still reaches the next element.</summary>
    public float MinInertiaSpeedToChangeElement { get; set; } = 700;

    public float minScaleOfElements { get; set; } = 0.85f;
    /// <summary>
    /// The share of half an element's room within which it keeps its full size.
    /// </summary>
    public float maxScaleDistanceFactor { get; set; } = 0.07f;

    public PickerState state { get; private set; }
    public int CurrentElementID => currentElementId;
    /// <summary>
    /// Null while the picker is empty, as the index then rests at 0.
    /// </summary>
    public RectTransform? CurrentElement => currentElementId < elements.Count ? elements[currentElementId] : null;
    public int ElementsCount => elements.Count;

    /// <summary>An empty picker with arrows beside it and flames below, which count its elements.</summary>
    public static HorizontalPicker Build(SceneObject parent, float height, float spacing) => Build<HorizontalPicker>(parent, height, spacing);

    /// <inheritdoc cref="Build(SceneObject, float, float)"/>
    public static T Build<T>(SceneObject parent, float height, float spacing) where T : HorizontalPicker, new()
    {
        const float flame = 18, arrow = 26;
        var thing = Ui.Node(parent, "Picker").Sized(height: height);
        thing.Add<Image>(image => image.Colour = Colours.Clear);
        var window = Ui.Node(thing, "Viewport");
        // Leaves 41.6 units free on both sides, so the masked row doesn't run under the arrows,
        // which are 26 wide.
        window.Rect.Fill(arrow * 1.6f, 0, arrow * 1.6f, 0);
        window.Add<RectMask>();
        var row = Ui.Node(window, "Elements");
        // The row has no width and sits at the middle of the window, so its X is directly the
        // offset from the middle that DistanceOf calculates with.
        row.Rect.Place(0.5f, 0.5f, 0, 0, 0, height);
        var pages = Ui.Node(parent, "Pages").Sized(height: flame);
        var first = Ui.Sign(pages, "Fire", Colours.Amber, flame);
        first.Rect.Place(0.5f, 0.5f, 0, 0, flame, flame);
        var indicator = pages.Add<PageIndicator>(it =>
            (it.firstPageIcon, it.spacing, it.activePageIconColor, it.inactivePageIconColor) =
                (first, 6, Colours.Amber, Colours.QuietLine));
        // The scroll view sets no limits to the row: checkScrollBorders slows it beyond the ends,
        // and snapping pulls it back.
        var view = thing.Add<ScrollView>(it =>
            (it.Content, it.Horizontal, it.Vertical, it.Movement, it.Sensitivity) =
                (row.Rect, true, false, ScrollMovement.Unrestricted, 0));
        var picker = thing.Add<T>(it =>
            (it.scrollRect, it.elementsContainer, it.spacing, it.pageIndicator) = (view, row.Rect, spacing, indicator));
        // The arrows come after the picker because their click handlers capture it.
        var (left, right) = (Arrow(0, way: -1), Arrow(1, way: 1));
        thing.Add<ScrollbarScrollingIndicatorsControllerForHorizontalPicker_core>(it =>
            (it.horizontalPicker, it.scrollbarLeftIndicator, it.scrollbarRightIndicator) = (picker, left, right));
        thing.Add<Selectable>(it => it.Look = (_, focused) => left.Colour = right.Colour = focused ? Colours.Amber : Colours.QuietLine);
        return picker;

        Image Arrow(float side, int way)
        {
            var sign = Ui.Sign(thing, "DropDown", Colours.QuietLine, arrow);
            sign.Rect.Place(side, 0.5f, 0, 0, arrow, arrow);
            sign.Rect.Pivot = new Vector2(0.5f);
            // With the pivot at its centre, the sign has to be moved inwards by half its size, 13
            // units, to stay within the edge.
            sign.Rect.AnchoredPosition = new Vector2(side == 0 ? arrow / 2 : -arrow / 2, 0);
            sign.Transform.LocalEuler = new Vector3(0, 0, side == 0 ? -90 : 90);
            sign.CatchesPointer = true;
            // No check for the ends is needed: at the first element the left arrow asks for -1,
            // which SwitchPickerToElement ignores.
            sign.Owner.Add<UIOnClickEventDetector>().OnClick += _ => picker.SwitchPickerToElement(picker.currentElementId + way, animated: true);
            return sign;
        }
    }

    /// <summary>
    /// Set again with each drag event, so a drag takes the row back even if something else began to
    /// snap it meanwhile.
    /// </summary>
    public virtual void OnDrag(PointerEvent pointer) => state = PickerState.Dragging;
    public virtual void OnEndDrag(PointerEvent pointer) => state = PickerState.InertiaDragging;

    /// <summary>
    /// The element needs its final width before it is added, since its place is calculated from it
    /// here. The focus handler captures the element and not its index, which shifts when an earlier
    /// one is removed; for an element no longer in the list it does nothing.
    /// </summary>
    public virtual void AddElement(RectTransform element)
    {
        element.SetParent(elementsContainer, keepWorld: true);
        elements.Add(element);
        // Keyboard and gamepad may also walk from one element to the next.
        element.Owner.Get<SelectableComponent>()?.OnEnter += () => SwitchPickerToElement(element, animated: true);
        Arrange(elements.Count - 1);
        pageIndicator?.SetNumberOfPages(elements.Count);
        updateScaleOfElement(elements.Count - 1);
    }

    public void RemoveElement(RectTransform element, bool destroy) => RemoveElement(elements.IndexOf(element), destroy);

    public virtual void RemoveElement(int id, bool destroy)
    {
        if (id < 0 || id >= elements.Count)
            return;
        var element = elements[id];
        // Asked before the element is detached and perhaps destroyed, while the focused component
        // can still be found inside it.
        var hadFocus = RewiredMovraInputManager.IsInputManagerInstanceActive
            && RewiredMovraInputManager.Instance.CurrentSelectedComponent is { } focused && element.Owner.Contains(focused.Owner);
        element.SetParent(null, keepWorld: true);
        elements.RemoveAt(id);
        RearrangePositions();
        pageIndicator?.SetNumberOfPages(elements.Count);
        if (destroy)
            element.Owner.Destroy();
        // Clamping matters when the last element goes: with three elements and index 2 current,
        // the index becomes 1. If the index stays the same, no event is raised even though another
        // element now has it.
        setNewCurrentElement(getValidElementId(currentElementId));
        state = PickerState.Snapping;
        if (hadFocus)
            (CurrentElement ?? Rect).Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.RIGHT, true);
    }

    /// <summary>
    /// Only forgets the elements: their objects are neither detached nor destroyed, and no event is
    /// raised.
    /// </summary>
    public void ClearElements()
    {
        elements.Clear();
        // What comes next begins with its first element.
        (currentElementId, state) = (0, PickerState.Snapping);
        pageIndicator?.ActivePageId = 0;
    }

    public void RearrangePositions()
    {
        for (var i = 0; i < elements.Count; i++)
            Arrange(i);
    }

    /// <summary>Orders the elements as they lie below the row.</summary>
    public void RearrangePositionsOnSiblingBasis()
    {
        elements.Sort((one, other) => one.SiblingIndex.CompareTo(other.SiblingIndex));
        RearrangePositions();
    }

    public void SwitchPickerToElement(RectTransform element, bool animated) => SwitchPickerToElement(elements.IndexOf(element), animated);

    public void SwitchPickerToElement(int id, bool animated)
    {
        // An element that isn't in the list arrives here as -1 and is ignored.
        if (id < 0 || id >= elements.Count)
            return;
        setNewCurrentElement(id);
        // A swipe would lead on from there.
        if (state == PickerState.InertiaDragging)
            scrollRect.StopMovement();
        // Also set for a jump without animation; the next update then finds the row in place and
        // settles it as Snaped.
        state = PickerState.Snapping;
        if (animated)
            return;
        elementsContainer.AnchoredPosition = getElementsContainerPositionForElement(id);
        UpdateScales();
        updateCurrentPage();
    }

    /// <summary>The element nearest to the middle.</summary>
    public int GetClosestPage()
    {
        // The strict comparison below keeps the lower index when two are equally near. An empty
        // picker gives 0.
        var closest = 0;
        for (var i = 1; i < elements.Count; i++)
            if (DistanceOf(i) < DistanceOf(closest))
                closest = i;
        return closest;
    }

    protected override void OnUpdate()
    {
        if (elements.Count == 0)
            return;
        // Keys and wheel are left alone during a drag or glide. They come before the Snaped test
        // because they may start a snap, whose first step is then made in this same frame.
        if (state is PickerState.Snaped or PickerState.Snapping)
            makeScrollAndKeysChecks();
        if (state == PickerState.Snaped)
            return;
        if (state == PickerState.Snapping)
            makeSnappingStep();
        else
            updateCurrentPage();
        // Runs after updateCurrentPage, because it judges the glide from the element that is
        // nearest now.
        if (state == PickerState.InertiaDragging)
            makeInertiaDraggingStep();
        // Also reached in the frame in which the row lands, so the sizes fit the final place
        // before updates pause.
        UpdateScales();
    }

    /// <summary>Nobody tells that a swipe has ended when the picker is gone meanwhile.</summary>
    protected override void OnDisabled() => state = PickerState.Snapping;

    protected virtual void makeScrollAndKeysChecks()
    {
        var way = KeysAndWheel();
        // Clamped, so a step beyond either end gives the current index and nothing happens.
        var next = getValidElementId(currentElementId + way);
        if (way == 0 || next == currentElementId)
            return;
        setNewCurrentElement(next);
        state = PickerState.Snapping;
    }

    protected virtual void makeSnappingStep()
    {
        var (place, target) = (elementsContainer.AnchoredPosition, getElementsContainerPositionForElement(currentElementId));
        // Each step covers only a share of the remaining way, a tenth at speed 5 and 0.02 seconds,
        // and would hardly ever arrive. Below one unit the row is therefore put exactly on its
        // target.
        if (Vector2.Distance(place, target) < 1)
            (elementsContainer.AnchoredPosition, state) = (target, PickerState.Snaped);
        else
            elementsContainer.AnchoredPosition = Vector2.Lerp(place, target, Math.Clamp(Time.UnscaledDelta * SnappingSpeedFactor, 0, 1));
    }

    protected virtual void updateCurrentPage() => setNewCurrentElement(GetClosestPage());

    /// <summary>Elements get smaller with their distance from the middle.</summary>
    protected virtual void updateScaleOfElement(int id)
    {
        // With width 180 and spacing 20, half is 100. Up to a distance of 7 the element keeps
        // scale 1, at 57 it has 0.925, and from 107 on 0.85. Without any room, away is 0, which
        // avoids a division by zero.
        var half = (elements[id].Width + spacing) / 2;
        var away = half > 0 ? Math.Clamp((DistanceOf(id) - maxScaleDistanceFactor * half) / half, 0, 1) : 0;
        elements[id].LocalScale = new Vector3(1 + (minScaleOfElements - 1) * away);
    }

    void makeInertiaDraggingStep()
    {
        checkScrollBorders();
        var speed = scrollRect.Velocity.Length();
        // With the default speeds the row glides on from 800, may still pass to the next element
        // between 700 and 800, and snaps to the nearest one at 700 or less.
        if (speed >= MinInertiaSpeedToDrag)
            return;
        if (speed > MinInertiaSpeedToChangeElement)
        {
            // A row moving right brings earlier elements to the middle, hence the minus.
            var next = getValidElementId(currentElementId - MathF.Sign(scrollRect.Velocity.X));
            var whole = MathF.Abs(elements[next].AnchoredPosition.X - elements[currentElementId].AnchoredPosition.X);
            // With elements 100 apart, the next one is taken at a distance of 70 but not at 85, as
            // the limit is 80.
            if (next != currentElementId && DistanceOf(next) < FarEnough * whole)
                setNewCurrentElement(next);
        }
        scrollRect.StopMovement();
        state = PickerState.Snapping;
    }

    /// <summary>Beyond the first and the last element there is nothing to see.</summary>
    void checkScrollBorders()
    {
        var way = scrollRect.Velocity.X;
        // Slows the row only while it moves outwards. At factor 10 and a frame of 0.02 seconds,
        // 0.8 of the speed is left after each frame.
        if (currentElementId == 0 && way > 0 || currentElementId == elements.Count - 1 && way < 0)
            scrollRect.Velocity *= 1 - Math.Clamp(Time.UnscaledDelta * OutOfBorderSnappingSpeedFactor, 0, 1);
    }

    /// <summary>1 asks for the next element, -1 for the one before. Keys belong to what has the focus or is written in.</summary>
    int KeysAndWheel()
    {
        // A window in front takes the input, unless the picker lies inside that window.
        if (PopUpWindow.GetPopupInstanceInFront() is { } popUp && !popUp.Owner.Contains(Owner))
            return 0;
        var isWriting = EventSystem.Selected?.Get<InputField>() is { TakesKeys: true };
        // Any selected component keeps the arrow keys for itself; the wheel works regardless of
        // focus.
        var hasKeys = !isWriting && (!RewiredMovraInputManager.IsInputManagerInstanceActive
            || RewiredMovraInputManager.Instance.CurrentSelectedComponent == null);
        var wheel = allowMouseWheelScrolling ? Input.Wheel : Vector2.Zero;
        // Wheel up or right goes back, down or left goes forward. If both directions are asked for
        // at once, going back wins.
        if (hasKeys && Input.WentDown(Key.Left) || Math.Max(wheel.X, wheel.Y) > WheelStep)
            return -1;
        return hasKeys && Input.WentDown(Key.Right) || Math.Min(wheel.X, wheel.Y) < -WheelStep ? 1 : 0;
    }

    void setNewCurrentElement(int id)
    {
        // Called in each frame of a drag, so listeners must only hear of real changes.
        if (currentElementId == id)
            return;
        currentElementId = id;
        OnCurrentElementChanged?.Invoke(id);
        pageIndicator?.ActivePageId = id;
    }

    /// <summary>
    /// For an empty list the upper bound would be -1, and Math.Clamp throws when it lies below the
    /// lower one.
    /// </summary>
    int getValidElementId(int id) => Math.Clamp(id, 0, Math.Max(0, elements.Count - 1));

    /// <summary>
    /// The row moves opposite to the element: one at X 90 is in the middle when the row is at -90.
    /// The height of the row is kept.
    /// </summary>
    Vector2 getElementsContainerPositionForElement(int id) => new(-elements[id].AnchoredPosition.X, elementsContainer.AnchoredPosition.Y);

    float DistanceOf(int id) => MathF.Abs(elementsContainer.AnchoredPosition.X + elements[id].AnchoredPosition.X);

    /// <summary>
    /// Builds on the place of the element before it, so several have to be arranged in ascending
    /// order. Widths 100 and 60 with spacing 10 put the centres 90 apart.
    /// </summary>
    void Arrange(int id) => elements[id].AnchoredPosition = id == 0 ? Vector2.Zero
        : elements[id - 1].AnchoredPosition + new Vector2(spacing + (elements[id - 1].Width + elements[id].Width) / 2, 0);

    void UpdateScales()
    {
        for (var i = 0; i < elements.Count; i++)
            updateScaleOfElement(i);
    }
}
